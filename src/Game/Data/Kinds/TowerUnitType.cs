namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum TowerUnitType
{
    None = 0,
    MachineGun = 1,
    WatcherTower = 2,
    PillBox = 3,
    GrenadeLauncher = 4,
    HowitzerCannon = 5,
    FlameThrower = 6,
    DroneGun = 7,
    TeslaGun = 8,
    SoldierBarrack = 9,
    MissileLauncher = 10,
    LaserGun = 11,
    KnockBackTower = 12,
}
