namespace Game;

/// <summary>The balances lie as a row, column or grid puts them, in the order of its children.</summary>
public sealed class GridLayoutCurrencyBarSorting : CurrencyBarSorting
{
    public required Arranger gridLayout;

    public override Node SpawnPoint => gridLayout.Node;
}
