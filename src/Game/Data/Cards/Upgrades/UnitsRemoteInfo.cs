namespace Game;

/// <summary>All that soldier cards cost and bring.</summary>
public sealed class UnitsRemoteInfo
{
    public List<UnitUpgrades> unitsUpgradesList = [];

    /// <summary>Shared by all kinds; the last row also serves higher levels.</summary>
    public List<CardLevelInfo> cardLevelInfos = [];

    /// <summary>What each further skill adds to a card's combat power.</summary>
    public List<float> cpFactorBySkillsCount = [];

    private Dictionary<int, CardLevelInfo>? cardLevelInfosDict;

    public UnitUpgrades? this[PlayerUnitType type] => unitsUpgradesList.Find(type, static (upgrades, type) => upgrades.unitType == type);

    /// <summary>Null for a kind without upgrades.</summary>
    public CardLevelInfo? GetCardLevelInfoByType(PlayerUnitType unitType, int levelNumber)
    {
        if (this[unitType] is not { } upgrades)
            return null;
        cardLevelInfosDict ??= CardLevels.ByLevel(cardLevelInfos);
        return upgrades.GetOverridenCardLevelInfo(levelNumber) ?? cardLevelInfosDict.GetValueOrDefault(levelNumber) ?? cardLevelInfos.LastOrDefault();
    }

    public float GetCpFactorBySkillsCount(int skillsCount) => CardLevels.SkillsFactor(cpFactorBySkillsCount, skillsCount);
}
