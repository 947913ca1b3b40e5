namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum UpgradeUnitParameterType
{
    None = 0,
    Health = 1,
    Damage = 2,
    RadiusScale = 3,
    RadiusAngle = 4,
    BulletCount = 5,
    SoldiersCount = 6,
    SoldiersLevel = 7,
    FireRate = 8,
    CriticalChance = 9,
}
