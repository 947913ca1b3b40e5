namespace Game;

/// <summary>One way in which the balances can lie.</summary>
public abstract class CurrencyBarSorting : Component
{
    public CurrencyBarSortingType currencyBarSortingType;

    public CurrencyBarSortingType BarSortingType => currencyBarSortingType;

    /// <summary>Items hang below it.</summary>
    public abstract Node SpawnPoint { get; }

    public virtual void Enable(bool isEnabled) => Node.IsOn = isEnabled;

    public BarCurrencyItem SpawnBar(ITemplate<BarCurrencyItem> template) => template.Create(SpawnPoint);
}
