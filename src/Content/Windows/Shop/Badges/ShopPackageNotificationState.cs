namespace Content;

/// <summary>Marks packages on the buttons that open them. Only what the shop shows is marked.</summary>
/// <param name="isAvailable">worth a badge of this kind now</param>
public sealed class ShopPackageNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo, Predicate<PackageObject> isAvailable)
    : NotificationState(info, sharedInfo)
{
    public override bool IsAnyAvailable() => Packages.Exists(IsWatched);

    protected override void UpdateAlerts()
    {
        foreach (var package in Packages)
            Mark(FindPart<ShopMenuController>()?.GetPackageBuyButtonTransform(package.packageType)?.Node, IsWatched(package));
    }

    private List<PackageObject> Packages => FindPart<ShopMenuController>()?.ShopPackageObjects ?? [];

    private bool IsWatched(PackageObject package) => ShopMenuWindow.IsShown(package) && isAvailable(package);
}
