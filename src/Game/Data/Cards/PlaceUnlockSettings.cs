namespace Game;

/// <summary>How a place of the squad field opens: by rank or for a price.</summary>
public sealed class PlaceUnlockSettings
{
    public bool isUnlockByRank = true;
    public CurrencyType currencyType;
    public int price;

    /// <summary>The place with the lowest order is for sale next.</summary>
    public int unlockOrder;

    /// <summary>0 for a place that is for sale.</summary>
    public int neededRank;
}
