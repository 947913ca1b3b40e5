using static Game.SkillType;

namespace Content;

public static partial class Kinds
{
    private static OrderedDictionary<SkillType, CommonAbilityData> Abilities => new()
    {
        [ExplodedBullet] = Ability(ExplodedBullet, Icons.Blast),
        [DoubleShoot] = Ability(DoubleShoot, Icons.DoubleShot),
        [PoisonBullet] = Ability(PoisonBullet, Icons.Poison),
        [SlowingBullet] = Ability(SlowingBullet, Icons.Frost),
        [OneShotBullet] = Ability(OneShotBullet, Icons.Deadly),
        [StopNearedUnitsAfterDead] = Ability(StopNearedUnitsAfterDead, Icons.IceBlock),
        [ThroughBullet] = Ability(ThroughBullet, Icons.Pierce),
        [DamagedZone] = Ability(DamagedZone, Icons.FireRing),
        [UpFireRateByUnitsCount] = Ability(UpFireRateByUnitsCount, Icons.FasterFire),
        [UpDamageAfterUnitDead] = Ability(UpDamageAfterUnitDead, Icons.Revenge),
        [BulletDamageByDistance] = Ability(BulletDamageByDistance, Icons.LongShot),
        [ManyShootsInUnits] = Ability(ManyShootsInUnits, Icons.Scatter),
    };

    /// <summary>Every skill fills its own numbers into the description.</summary>
    private static CommonAbilityData Ability(SkillType type, Icon icon) =>
        new() { icon = icon, nameKey = Key("skill", type), descriptionPatternKey = Key("skill_description", type) };
}
