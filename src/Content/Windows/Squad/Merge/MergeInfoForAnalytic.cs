namespace Content;

/// <summary>One of the cards that were merged, for the report about it.</summary>
public sealed class MergeInfoForAnalytic(PlayerUnitType type, int levelNumber, RarityType rarityType)
{
    public PlayerUnitType type = type;
    public int levelNumber = levelNumber;
    public RarityType rarityType = rarityType;
}
