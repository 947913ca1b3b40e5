namespace Game;

/// <summary>All that tower cards cost and bring.</summary>
public sealed class TowersRemoteInfo
{
    public List<TowerUpgrades> towerUpgradesList = [];

    /// <summary>Shared by all kinds.</summary>
    public List<CardLevelInfo> cardLevelsInfo = [];

    /// <summary>What each further skill adds to a tower's combat power.</summary>
    public List<float> cpFactorBySkillsCount = [];

    private Dictionary<int, CardLevelInfo>? cardLevelsInfoDict;

    public Dictionary<int, CardLevelInfo> CardLevelsInfoDict => cardLevelsInfoDict ??= CardLevels.ByLevel(cardLevelsInfo);

    public float GetCpFactorBySkillsCount(int skillsCount) => CardLevels.SkillsFactor(cpFactorBySkillsCount, skillsCount);
}
