using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    /// <summary>Slow to turn, and never at rest.</summary>
    public static readonly SoldierKind MiniGun = new(PlayerUnitType.MiniGun)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Minigun(Blue), Hat = Hats.Headband(0x3A2A2A, Blue, hasComb: true), Pack = Packs.AmmunitionDrum(BlueDark),
            Gear = Packs.Bandolier(1.2f), Shirt = BlueDark, Trousers = 0x5B4A3E, Skin = SkinDark, Bulk = 1.18f, Size = 1.08f, HasBareArms = true,
        },
        Flash = MuzzleEffects.Minigun,
        Weapon = static _ => new BulletController { bulletPrefab = SquadShots.MinigunBullet },
        Sight = 8, BulletRange = 10, RushFireRate = 14, Scatter = 6,
        Trait = static soldier => soldier.bodyRotationSpeed = 8,
        FirstLevel = new(Damage: 6, ShotsPerSecond: 7, Health: 150),
        Priority = 5, IsSpecial = true, Skills = [SkillType.UpFireRateByUnitsCount, SkillType.SlowingBullet, SkillType.ExplodedBullet],
    };
}
