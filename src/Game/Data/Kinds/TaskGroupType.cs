namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum TaskGroupType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
}
