namespace Game;

/// <summary>Marks packages that cost nothing now.</summary>
public sealed class ShopGiftNotificationState(ShopGiftNotificationInfo info, SharedNotificationInfo sharedInfo)
    : ShopPackageNotificationState<ShopGiftNotificationInfo>(info, sharedInfo)
{
    protected override bool IsAvailable(PackageObject package) => package.IsNextOpeningFree;
}
