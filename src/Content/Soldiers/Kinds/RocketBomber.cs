using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    public static readonly SoldierKind RocketBomber = new(PlayerUnitType.RocketBomber)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Launcher(BlueDark), Hat = Hats.Goggles(BlueDark, Gold), Pack = Packs.Rockets(White, Red), Gear = Packs.Vest(0x3A4C70),
            Shirt = BlueLight.Dark(0.3f), Trousers = Denim,
        },
        Flash = MuzzleEffects.Rocket,
        Weapon = static _ => new BulletController { bulletPrefab = SquadShots.Rocket },
        Sight = 10, BulletRange = 14, RushFireRate = 1.5f, IsStubborn = true,
        FirstLevel = new(Damage: 45, ShotsPerSecond: 0.5f, Health: 110),
        Priority = 3, Skills = [SkillType.UpDamageAfterUnitDead, SkillType.StopNearedUnitsAfterDead, SkillType.DoubleShoot],
    };
}
