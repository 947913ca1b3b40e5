namespace Player;

/// <summary>Opens what is free, and buys packages with what nobody needs for a better level.</summary>
internal sealed class ShopErrand(Purse purse) : Errand(MenuPartType.Shop)
{
    public override Vector2? FindPress()
    {
        if (Scenes.Find<ShopMenuWindow>() is not { } shop)
            return null;
        foreach (var slot in shop.DailyRewardPanel.DailyRewardViews)
        {
            if (slot is { IsOpen: true, Offer.IsFree: true } && Reach(slot.RewardButton) is { } free)
                return free;
        }
        foreach (var card in shop.Cards)
        {
            if (IsWanted(card) && Reach(card.BuyButton) is { } point)
                return point;
        }
        return null;
    }

    private bool IsWanted(PackageCard card)
    {
        if (card.BuyButton is not CurrencyBuyButton { IsLocked: false } key)
            return false;
        if (key.IsFree)
            return true;
        return card.Price.currencyType == CurrencyType.Money
            ? !purse.IsSavedFor && card.Price.currencyValue <= purse.Money
            : !purse.IsPlaceForSale;
    }
}
