namespace Game;

/// <summary>A skill, and the towers that may have it.</summary>
public sealed class TowersSkillsInfo(BaseSkillSettings abilitySettings)
{
    /// <summary>Saves know the skill by it.</summary>
    public readonly string key = KeyOf(abilitySettings.Name);
    public readonly BaseSkillSettings abilitySettings = abilitySettings;
    public List<TowerUnitType> availableUnits = [];

    internal static string KeyOf(string path) => Utils.GetAssetNameFromPath(path).ToSnakeCase();
}
