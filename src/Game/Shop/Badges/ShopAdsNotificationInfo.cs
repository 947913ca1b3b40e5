namespace Game;

public sealed class ShopAdsNotificationInfo : ShopPackageNotificationInfo
{
    public override INotificationable CreateState(SharedNotificationInfo sharedInfo) => new ShopAdsNotificationState(this, sharedInfo);
}
