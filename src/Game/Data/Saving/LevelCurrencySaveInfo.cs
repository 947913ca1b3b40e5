namespace Game;

/// <summary>A pickup that lay about when the game was left.</summary>
public sealed class LevelCurrencySaveInfo
{
    public CurrencyType currencyType;
    public int amount;
    public bool isFromEnemy;
    public TransformInfo? transformInfo;
}
