namespace Game;

public sealed class ShopPurchaseNotificationInfo : ShopPackageNotificationInfo
{
    public override INotificationable CreateState(SharedNotificationInfo sharedInfo) => new ShopPurchaseNotificationState(this, sharedInfo);
}
