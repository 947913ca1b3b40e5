namespace Game;

/// <summary>The player's base: lose it, and the level is lost.</summary>
public class InGameBase : BaseUnit
{
    /// <summary>Watches its fall. Off until then.</summary>
    public VirtualCamera? baseKillCamera;

    /// <summary>The health that is left.</summary>
    public event Action<float>? OnHealthChanged;
    public event Action? OnRecovered;

    /// <summary>Given by the level; 0 or less for its own.</summary>
    public float OverridenHealthPoints { get; set; }

    public VirtualCamera? BaseKillCamera => baseKillCamera;

    /// <summary>A factor for the damage that it takes while the squad is farther away than this.</summary>
    public void SetReduceDamageValues(float distance, float multiplier) { }

    protected void RaiseHealthChanged() => OnHealthChanged?.Invoke(CurrentHealth);
    protected void RaiseRecovered() => OnRecovered?.Invoke();
}
