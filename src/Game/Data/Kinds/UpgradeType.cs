namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum UpgradeType
{
    None = 0,
    CharacterLevel = 1,
    Spawn = 2,
}
