namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum VehicleType
{
    None = 0,
    Tank = 1,
    ModernTank = 2,
    Car = 3,
    Robot = 4,
    Carrier = 5,
    SnowMobile = 6,
    Boat = 7,
}
