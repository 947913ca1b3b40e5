namespace Content;

/// <summary>Marks packages that the player can pay for. One that is free is marked as a gift.</summary>
public sealed class ShopPurchaseNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : ShopPackageNotificationState(info, sharedInfo)
{
    protected override bool IsAvailable(PackageObject package) => package.packageInfo is { isSpecial: false, priceValue: { } price }
        && CurrencyManager.HasCurrencyValue(price) && !package.IsNextOpeningFree;
}
