namespace Game;

/// <summary>What a health bar reads.</summary>
public interface IHealthable
{
    /// <summary>0 to 1.</summary>
    float CurrentHealthFactor { get; }
    float MaxHealthPoints { get; }
    bool IsAlive { get; }
}
