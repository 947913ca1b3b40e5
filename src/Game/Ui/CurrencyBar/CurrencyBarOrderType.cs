namespace Game;

/// <summary>Where a new balance goes in the bar.</summary>
public enum CurrencyBarOrderType
{
    None = 0,
    First = 1,
    Last = 2,
}
