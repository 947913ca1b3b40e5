namespace Game;

public sealed class SaveChestsCurrencySettings
{
    /// <summary>A level remembers its collected chests of these kinds.</summary>
    public List<CurrencyType> saveCurrencyTypes = [];
}
