namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum PackageType
{
    None = 0,
    Regular = 1,
    Gold = 2,
    ThankU = 3,
    Tasks = 4,
    SeparatedThankU = 5,
    Squad = 6,
    SquadVip = 7,
    Tower = 8,
    TowerVip = 9,
}
