namespace Content;

/// <summary>Marks special packages that have rested long enough to be opened for an advertisement.</summary>
public sealed class ShopAdsNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : ShopPackageNotificationState(info, sharedInfo)
{
    protected override bool IsAvailable(PackageObject package) => package.packageInfo.isSpecial && package.SpecialRestLeft <= TimeSpan.Zero;
}
