namespace Game;

/// <summary>Marks packages that the player can pay for. One that is free is marked as a gift.</summary>
public sealed class ShopPurchaseNotificationState(ShopPurchaseNotificationInfo info, SharedNotificationInfo sharedInfo)
    : ShopPackageNotificationState<ShopPurchaseNotificationInfo>(info, sharedInfo)
{
    protected override bool IsAvailable(PackageObject package) =>
        package.packageInfo.priceValue is { } price && CurrencyManager.HasCurrencyValue(price) && !package.IsNextOpeningFree;
}
