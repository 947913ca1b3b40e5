namespace Game;

/// <summary>What a soldier card gives back.</summary>
public sealed record SprayUnitCard
{
    public PlayerUnitType characterType;
    public string savedCardKey = "";
    public CommonUnitCardData? commonUnitCardData;
    public RarityType rarity;

    /// <summary>Cards for upgrades of its kind.</summary>
    public int upgradeCardsNeeded;

    /// <summary>Money.</summary>
    public int upgradePrice;
    public int cardLevel;
}
