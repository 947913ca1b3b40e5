namespace Game;

public sealed class DailyRewardInfo
{
    public CurrencyType giveCurrencyType;
    public int amount;

    /// <summary>None for a free offer.</summary>
    public CurrencyType priceCurrencyType;
    public int price;
}
