using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    public static readonly SoldierKind Sniper = new(PlayerUnitType.Sniper)
    {
        Look = new Outfit
        {
            Weapon = Weapons.LongRifle(0x2E7F55), Hat = Hats.Hood(Leaf), Pack = Packs.Leaves(Leaf), Shirt = 0x3F8F62, Trousers = Denim,
        },
        Flash = MuzzleEffects.Sniper,
        Weapon = static _ => new BulletController { bulletPrefab = SquadShots.SniperBullet },
        Sight = 13, BulletRange = 17, RushFireRate = 2, Scatter = 0, IsStubborn = true,
        FirstLevel = new(Damage: 41, ShotsPerSecond: 0.7f, Health: 80, CriticalChance: 0.15f),
        Priority = 2, Skills = [SkillType.OneShotBullet, SkillType.ThroughBullet, SkillType.BulletDamageByDistance],
    };
}
