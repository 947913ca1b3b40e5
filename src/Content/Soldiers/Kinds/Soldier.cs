using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    /// <summary>The all-rounder.</summary>
    public static readonly SoldierKind Soldier = new(PlayerUnitType.Soldier)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Rifle(BlueLight), Hat = Hats.Helmet(Blue, White), Pack = Packs.Rucksack(Linen, new Vector3(0.42f, 0.36f, 0.20f)),
            Shirt = Blue, Trousers = Denim,
        },
        Flash = MuzzleEffects.Rifle, Weapon = static _ => new BulletController { bulletPrefab = SquadShots.Bullet },
        Sight = 8, BulletRange = 11, RushFireRate = 6,
        FirstLevel = new(Damage: 16, ShotsPerSecond: 2, Health: 100),
        Priority = 1, Skills = [SkillType.DoubleShoot, SkillType.ExplodedBullet, SkillType.ThroughBullet],
    };
}
