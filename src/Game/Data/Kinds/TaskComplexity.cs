namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum TaskComplexity
{
    None = 0,
    Easy = 1,
    Medium = 2,
    Hard = 3,
}
