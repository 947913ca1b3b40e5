using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>Of its coil at rest, for each star.</summary>
    private static readonly Colour[] sparks = [0x6CD4FF, 0x8FA8FF, 0xC08BFF, 0xFFD25A];

    public static readonly Template<Bullet> TeslaBolt = new("Shots/TeslaBolt", static () =>
        Ammunition.Bolt(Layer.SquadShot, new Lightning { Wildness = 0.35f }));

    /// <summary>Lightning that jumps on, farther with each star.</summary>
    public static readonly TowerKind TeslaGun = new(TowerUnitType.TeslaGun)
    {
        Look = new(ShapeTeslaGun) { Hinge = new(0, 2.90f, 0), Muzzle = new(0, 2.92f, 0) },
        ScaleInMenu = 0.86f, IsHigh = true,
        Steel = [240, 310, 500],
        FirstStar = new(Damage: 84, ShotsPerSecond: 0.9f, Health: 400, Radius: 8),
        Stars = new Stars<TeslaGunUpgrades, TeslaGunRemoteUpgradeInfo>(static balance => balance.teslaGunUpgradeInfos,
            static star => new() { chainsCount = 1 + star, idleParticlesColor = sparks[star - 1] }) { CountedAs = Icons.Bolt },
        Recipe = BuildTeslaGun,
    };

    private static Node BuildTeslaGun(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var coil = new TeslaBulletController
        {
            bulletPrefab = TeslaBolt, isNeedHaptic = false, chainsCount = 2, delayToFire = 0.12f, percentOfDamageInChain = 0.5f, checkNextUnitRadius = 3.5f,
        };
        var muzzle = post.Muzzle(turret.Children[0], coil, MuzzleEffects.Tesla);
        post.Shimmer(0x6CD4FF);
        var idle = TowerEffects.IdleSparks.Alive();
        muzzle.Children.Add(idle);
        var tower = new TeslaGunUnit { idleParticleSystems = idle.GetAllBelow<Particles>(), isForceAttackWithoutRotation = true };
        var node = post.Stand(tower, turret, muzzle);
        tower.checkYPositionForRange = true; // from high above
        return node;
    }

    private static void ShapeTeslaGun(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        m.Use(BlueDark).Drum(new(0, 1.25f, 0), 0.60f, 0.22f, 0.50f, 18)
            .Use(((Paint)0x9CE4FF).Shiny(0.5f)).Drum(new(0, 1.42f, 0), 0.30f, 1.25f, 0.20f, 14).Banded(static point => point.Y * 4);
        for (var i = 0; i < 2 + star; i++)
        {
            m.Use(Copper)
                .Lathe(new(0, 1.52f + i * 1.10f / (2 + star), 0), [(0.20f, 0), (0.44f - i * 0.03f, 0.02f), (0.44f - i * 0.03f, 0.10f), (0.20f, 0.12f)], 18,
                    0.04f);
        }
        m.On(Top).Use(Spark).Ball(new(0, 2.92f, 0), 0.34f, 4)
            .Use(Pedestal.Trim(star)).Lathe(new(0, 2.86f, 0), [(0.33f, 0), (0.47f, 0.02f), (0.47f, 0.10f), (0.33f, 0.12f)], 20);
        if (star == 4)
            m.Lathe(new(0, 3.06f, 0), [(0.26f, 0), (0.36f, 0.02f), (0.36f, 0.08f), (0.26f, 0.10f)], 20);
        for (var i = 0; i < 3; i++)
        {
            using (m.On(Foot).Place(Vector3.Zero, i * 120))
            {
                m.Use(Blue.Shiny(0.4f)).Box(new(0, 1.62f, 0.56f), new(0.20f, 0.66f, 0.16f), 0.06f, 0.7f, turn: new(-14, 0, 0))
                    .Use(Spark).Ball(new(0, 2.02f, 0.47f), 0.09f, 2);
            }
        }
    }
}
