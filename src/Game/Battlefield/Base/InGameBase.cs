namespace Game;

/// <summary>The player's base: lose it, and the level is lost.</summary>
public class InGameBase : BaseUnit
{
    /// <summary>The health that is left.</summary>
    public event Action<float>? OnHealthChanged;
    public event Action? OnRecovered;

    /// <summary>Given by the level; 0 or less for its own.</summary>
    public float OverridenHealthPoints { get; set; }

    protected void RaiseHealthChanged() => OnHealthChanged?.Invoke(CurrentHealth);
    protected void RaiseRecovered() => OnRecovered?.Invoke();
}
