namespace Game;

/// <summary>Bursts under whoever steps on it.</summary>
public class Mine : Component
{
    /// <summary>Off, it can be stepped on.</summary>
    public bool CanExplode { get; set; } = true;
}
