namespace Game;

public sealed class ShopGiftNotificationInfo : ShopPackageNotificationInfo
{
    public override INotificationable CreateState(SharedNotificationInfo sharedInfo) => new ShopGiftNotificationState(this, sharedInfo);
}
