namespace Game;

/// <summary>One of all the waves of the campaign.</summary>
/// <param name="Level">counted from 1</param>
/// <param name="Index">counted from 0</param>
public readonly record struct WaveOfLevel(int Level, int Index)
{
    public bool IsLast => Index == WaveRewardGenerator.GetWaveCount(Level) - 1;

    /// <summary>No property, nor is the one below: the printed form of a record would go through all waves for ever.</summary>
    public WaveOfLevel Next() => IsLast ? new(Level + 1, 0) : this with { Index = Index + 1 };

    /// <summary>Null before the first of all.</summary>
    public WaveOfLevel? Previous() => Index > 0 ? this with { Index = Index - 1 }
        : Level > 1 ? new(Level - 1, WaveRewardGenerator.GetWaveCount(Level - 1) - 1) : null;
}
