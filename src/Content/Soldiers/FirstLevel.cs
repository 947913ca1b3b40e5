namespace Content;

/// <summary>What a soldier can do with a new card.</summary>
/// <param name="Damage">of one bullet</param>
public readonly record struct FirstLevel(float Damage, float ShotsPerSecond, float Health, float CriticalChance = 0.05f);
