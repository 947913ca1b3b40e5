namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum ModeType
{
    None = 0,
    TowerDefenceMode = 1,
    FarmMode = 2,
}
