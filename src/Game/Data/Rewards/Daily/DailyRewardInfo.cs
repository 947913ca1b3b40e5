namespace Game;

public sealed class DailyRewardInfo
{
    public CurrencyType giveCurrencyType;
    public int amount;

    /// <summary>None for a free offer.</summary>
    public CurrencyType priceCurrencyType;
    public int price;

    public bool IsFree => price <= 0 || priceCurrencyType == CurrencyType.None;
    public bool IsAffordable => IsFree || CurrencyManager.HasCurrencyValue(priceCurrencyType, price);
}
