namespace Game;

/// <summary>The levels of one kind of soldier.</summary>
public sealed class UnitUpgrades
{
    public PlayerUnitType unitType;

    /// <summary>Level 1 first.</summary>
    public List<CardUpgradeInfo> cardUpgradesInfos = [];

    /// <summary>Rows that hold for this kind in place of the shared ones.</summary>
    public List<CardLevelInfo> overridenCardLevelInfos = [];

    private Dictionary<int, CardLevelInfo>? overridenCardLevelInfosDict;

    public CardUpgradeInfo? GetCardUpgradeInfo(int levelNumber) =>
        levelNumber >= 1 && levelNumber <= cardUpgradesInfos.Count ? cardUpgradesInfos[levelNumber - 1] : null;

    public CardLevelInfo? GetOverridenCardLevelInfo(int levelNumber) =>
        (overridenCardLevelInfosDict ??= CardLevels.ByLevel(overridenCardLevelInfos)).GetValueOrDefault(levelNumber);
}
