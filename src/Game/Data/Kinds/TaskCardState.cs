namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum TaskCardState
{
    Completed = -1,
    None = 0,
    Collected = 1,
}
