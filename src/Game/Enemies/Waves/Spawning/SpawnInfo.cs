namespace Game;

/// <summary>An entry of a column: one unit, or a formation of them.</summary>
public sealed class SpawnInfo
{
    /// <summary>From here on an offset means: none.</summary>
    public const float NoOffset = 10;

    /// <summary>What to make.</summary>
    public ITemplate<BaseUnit>? unit;

    /// <summary>Or what waits in the level, switched off: a boat.</summary>
    public BaseUnit? placedUnit;
    public required Node spawnPosition;

    /// <summary>From there on; null for that of its column.</summary>
    public List<Node>? ownWay;
    public SpawnPreset? spawnPreset;

    /// <summary>Metres beside the lane. From 10 on, the enemy's speed decides.</summary>
    public float customMoveXOffset = NoOffset;

    /// <summary>Seconds after the entry before, or after the wave's start.</summary>
    public float delay;

    private float currentDelay = -1;

    /// <summary>Seconds until its next unit.</summary>
    public float CurrenDelay => currentDelay < 0 ? currentDelay = delay : currentDelay;

    /// <summary>Its next place in the formation.</summary>
    public int PresetIndex { get; private set; }

    public int CharacterCount => spawnPreset?.spawnPresetInfos.Count ?? 1;

    /// <summary>To read from: the sleeping copy of a template, or the placed unit itself.</summary>
    public BaseUnit Entity => placedUnit ?? unit!.Authored;

    /// <summary>After each unit. True when nobody is left.</summary>
    internal bool Advance()
    {
        if (++PresetIndex >= CharacterCount)
            return true;
        currentDelay = spawnPreset!.spawnPresetInfos[PresetIndex].delay;
        return false;
    }
}
