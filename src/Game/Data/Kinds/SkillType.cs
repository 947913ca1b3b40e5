namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum SkillType
{
    None = 0,
    ExplodedBullet = 1,
    DoubleShoot = 2,
    PoisonBullet = 3,
    SlowingBullet = 4,
    OneShotBullet = 5,
    StopNearedUnitsAfterDead = 6,
    ThroughBullet = 7,
    DamagedZone = 8,
    UpFireRateByUnitsCount = 9,
    UpDamageAfterUnitDead = 10,
    BulletDamageByDistance = 11,
    ManyShootsInUnits = 12,
}
