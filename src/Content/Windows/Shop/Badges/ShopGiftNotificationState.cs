namespace Content;

/// <summary>Marks packages that cost nothing now.</summary>
public sealed class ShopGiftNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : ShopPackageNotificationState(info, sharedInfo)
{
    protected override bool IsAvailable(PackageObject package) => package.IsNextOpeningFree;
}
