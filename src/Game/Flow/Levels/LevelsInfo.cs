namespace Game;

/// <summary>What menus must know of a level without loading it.</summary>
public sealed class LevelsInfo : SettingsAssetSingleton<LevelsInfo>
{
    public Dictionary<string, LevelInfo> levelInfos = [];
    public string? defaultPreviewPath;

    public List<TowerUnitType>? GetUnitTypesByLevel(string levelPath) => levelInfos.GetValueOrDefault(levelPath)?.unitTypes;

    public sealed class LevelInfo
    {
        public List<TowerUnitType> unitTypes = [];
        public string? levelPreviewPath;
        public int waveCount;
    }
}
