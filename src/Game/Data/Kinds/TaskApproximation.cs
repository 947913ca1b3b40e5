namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum TaskApproximation
{
    None = 0,
    Any = 1,
    Concrete = 2,
}
