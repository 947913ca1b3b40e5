namespace Game;

/// <summary>What menus must know of a level without loading it.</summary>
public sealed class LevelsInfo : SettingsAssetSingleton<LevelsInfo>
{
    /// <summary>By the level's path.</summary>
    public Dictionary<string, LevelInfo> levelInfos = [];

    /// <summary>For levels without a preview of their own.</summary>
    public string defaultPreviewPath = "";

    public bool IsContain(string levelPath) => levelInfos.ContainsKey(levelPath);

    public List<TowerUnitType>? GetUnitTypesByLevel(string levelPath) => levelInfos.GetValueOrDefault(levelPath)?.unitTypes;

    public string GetLevelPreview(string levelPath) =>
        levelInfos.GetValueOrDefault(levelPath)?.levelPreviewPath is { Length: > 0 } own ? own : defaultPreviewPath;

    public int GetWaveCount(string levelPath) => levelInfos.GetValueOrDefault(levelPath)?.waveCount ?? 1;

    public sealed class LevelInfo
    {
        /// <summary>The towers that can be built there.</summary>
        public List<TowerUnitType> unitTypes = [];
        public string levelPreviewPath = "";
        public int waveCount;
    }
}
