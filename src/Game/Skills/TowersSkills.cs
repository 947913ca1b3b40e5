namespace Game;

/// <summary>All skills that towers can have.</summary>
public sealed class TowersSkills : SettingsAssetSingleton<TowersSkills>
{
    /// <summary>In the order of the screens.</summary>
    public List<TowersSkillsInfo> towersAbilitiesInfos = [];

    public List<TowersSkillsInfo> TowersSkillsInfos => towersAbilitiesInfos;
    public Dictionary<string, BaseSkillSettings> AllAvailableSkills =>
        towersAbilitiesInfos.ToDictionary(static info => info.key, static info => info.abilitySettings);

    public Dictionary<string, BaseSkillSettings> GetAvailableAbilitiesForTowers(TowerUnitType towerUnitType) => towersAbilitiesInfos
        .Where(info => info.availableUnits.Contains(towerUnitType)).ToDictionary(static info => info.key, static info => info.abilitySettings);

    public BaseSkillSettings? GetAbilityByKey(string key) => towersAbilitiesInfos.Find(info => info.key == key)?.abilitySettings;

    /// <summary>By the file name of a path, as rewards have it.</summary>
    public BaseSkillSettings? GetSkillSettingsBySkillPath(string skillPath) => GetAbilityByKey(TowersSkillsInfo.KeyOf(skillPath));

    public string? GetAbilityKey(BaseSkillSettings skillSettings) => towersAbilitiesInfos.Find(info => info.abilitySettings == skillSettings)?.key;
}
