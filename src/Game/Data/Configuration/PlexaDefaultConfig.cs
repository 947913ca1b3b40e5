namespace Game;

/// <summary>The balance that the game ships with.</summary>
public sealed class PlexaDefaultConfig : SettingsAssetSingleton<PlexaDefaultConfig>
{
    public PlexaGameConfig gameConfig;

    public PlexaDefaultConfig() : this(new(), new()) { }

    /// <summary>Numbers and flags come from the one, everything else from the other.</summary>
    public PlexaDefaultConfig(PlexaGameConfig numbers, PlexaRemoteConfigSerializedValues records)
    {
        gameConfig = numbers;
        records.WriteInto(gameConfig);
    }

    /// <summary>The live balance.</summary>
    public static PlexaGameConfig Config => PlexaApp.Sdk.Config;

    public static PlexaGameConfig DefaultConfig => Instance?.gameConfig ?? new();

    /// <summary>For editing: drops the level records without a level and sorts the others by it.</summary>
    public void SortAndFixLevelRemoteInfo()
    {
        var infos = QanJson.GetFromJson(gameConfig.level_remote_infos, new List<LevelRemoteInfo>());
        infos.RemoveAll(info => info.levelPath.IsNullOrEmpty());
        gameConfig.level_remote_infos = QanJson.ToJson(infos.OrderBy(info => info.levelPath, StringComparer.Ordinal).ToList());
    }
}
