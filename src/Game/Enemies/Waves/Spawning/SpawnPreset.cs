namespace Game;

/// <summary>A formation. Entries share it.</summary>
public sealed class SpawnPreset
{
    public required List<SpawnPresetInfo> spawnPresetInfos;
}
