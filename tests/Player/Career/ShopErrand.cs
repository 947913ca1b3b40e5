namespace Player;

/// <summary>Opens what is free, and buys packages with what nobody needs for a better level.</summary>
internal sealed class ShopErrand(Purse purse) : Errand(MenuPartType.Shop)
{
    public override Vector2? FindPress()
    {
        if (Scenes.Find<ShopMenuWindow>() is not { } shop)
            return null;
        foreach (var slot in shop.DailyRewardPanel?.DailyRewardViews ?? [])
        {
            if (slot is { IsOpen: true, Offer.IsFree: true } && Reach(slot.RewardButton) is { } free)
                return free;
        }
        foreach (var panel in shop.Panels)
        {
            if (IsWanted(panel) && Reach(panel.BuyButton) is { } point)
                return point;
        }
        return null;
    }

    private bool IsWanted(PackageUiPanel panel)
    {
        if (panel.IsSpecial || panel.BuyButton is not CurrencyBuyButton { IsLocked: false } key)
            return false;
        if (key.objectsToEnableOnFreeButton.Exists(static sign => sign.IsActive))
            return true;
        if (!int.TryParse(key.text?.Text, out var price))
            return false;
        return key.currencyImage.Picture == CommonObjectsData.GetCurrencyData(CurrencyType.Money).mainIcon
            ? !purse.IsSavedFor && price <= purse.Money
            : !purse.IsPlaceForSale;
    }
}
