namespace Game;

/// <summary>A place that sells traps.</summary>
public sealed class TrapSavedInfo
{
    /// <summary>Traps that were used up, and steel brought for the next one.</summary>
    public int usedUp, paid;

    /// <summary>How much is left of the one that lies there, from 0 for none to 1.</summary>
    public float left;
}
