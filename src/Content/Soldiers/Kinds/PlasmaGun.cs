using static Content.Paints;

namespace Content;

public static partial class SoldierKinds
{
    public static readonly SoldierKind PlasmaGun = new(PlayerUnitType.PlasmaGun)
    {
        Look = new Outfit
        {
            Weapon = Weapons.PlasmaGun(White, Spark), Hat = Hats.Visor(White, Blue, Spark), Pack = Packs.Cell(Blue, Spark), Shirt = White.Dark(0.08f),
            Trousers = BlueDark,
        },
        Flash = MuzzleEffects.Plasma, Weapon = static muzzle => Charging(muzzle),
        Trait = static soldier => soldier.AimAhead(),
        Sight = 8, BulletRange = 11, RushFireRate = 3,
        FirstLevel = new(Damage: 41, ShotsPerSecond: 1, Health: 110),
        Priority = 7, IsSpecial = true, Skills = [SkillType.PoisonBullet, SkillType.StopNearedUnitsAfterDead, SkillType.DoubleShoot],
    };

    private static PlasmaBulletController Charging(Node muzzle)
    {
        var glow = SoldierEffects.PlasmaGlow.Build();
        muzzle.Children.Add(glow);
        return new PlasmaBulletController
        {
            bulletPrefab = SquadShots.Plasma, collectPlasmaEffect = glow.Need<EffectHandler>(), delayForShowPlasmaEffect = 0.35f,
        };
    }
}
