namespace Game;

/// <summary>Soldiers of the squad. Card keys carry these names: never rename, never fill a gap.</summary>
public enum PlayerUnitType
{
    None = 0,
    Soldier = 1,
    Sniper = 2,
    Shotgun = 3,
    RocketBomber = 4,
    PlasmaGun = 21,
    GrenadeBomber = 22,
    MiniGun = 28,
    Robot = 29,
    BoomerangThrower = 30,
}
