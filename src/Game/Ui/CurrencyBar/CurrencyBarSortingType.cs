namespace Game;

/// <summary>How the balances lie.</summary>
public enum CurrencyBarSortingType
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
    Grid = 3,
}
