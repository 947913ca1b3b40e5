namespace Game;

/// <summary>One way in which the balances can lie: as the row, column or grid on its node puts them, in the order of its children.</summary>
public sealed class CurrencyBarSorting : Component
{
    public CurrencyBarSortingType currencyBarSortingType;

    public CurrencyBarSortingType BarSortingType => currencyBarSortingType;

    public void Enable(bool isEnabled) => Node.IsOn = isEnabled;

    public BarCurrencyItem SpawnBar(ITemplate<BarCurrencyItem> template) => template.Create(Node);
}
