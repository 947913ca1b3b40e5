using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    public static readonly SoldierKind Shotgun = new(PlayerUnitType.Shotgun)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Shotgun(Leather), Hat = Hats.Ranger(Orange, BlueDark), Gear = Packs.Bandolier(1.06f),
            Pack = Packs.Rucksack(0x7A4E38, new Vector3(0.36f, 0.26f, 0.16f)),
            Shirt = Blue.Dark(0.12f), Trousers = 0x6B5240, Bulk = 1.05f,
        },
        Flash = MuzzleEffects.Shotgun,
        Weapon = static _ => new BulletController { bulletPrefab = SquadShots.Pellet, bulletsCount = 5, scatterAngle = 30 },
        Sight = 5.5f, BulletRange = 7.5f, RushFireRate = 3,
        FirstLevel = new(Damage: 14, ShotsPerSecond: 1, Health: 125),
        Priority = 4, Skills = [SkillType.SlowingBullet, SkillType.UpDamageAfterUnitDead, SkillType.ManyShootsInUnits],
    };
}
