using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    private static readonly Vector3[] propellers = [new(-0.62f, 2.62f, 0.54f), new(0.62f, 2.62f, 0.54f), new(-0.62f, 2.62f, -0.54f), new(0.62f, 2.62f, -0.54f)];

    public static readonly Template<Bullet>
        DroneBullet = new("Shots/DroneBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1500 }, Layer.SquadShot, new Tracer { Length = 1.1f, Width = 0.05f, Colour = 0x6CD0FF })),
        HeavyDroneBullet = new("Shots/HeavyDroneBullet", static () =>
            Ammunition.Straight(new Bullet { force = 1500 }, Layer.SquadShot,
                new Tracer { Length = 1.5f, Width = 0.075f, Colour = 0x9C8CFF, Brightness = 2.2f }));

    /// <summary>Two light guns that look down on everybody.</summary>
    public static readonly TowerKind DroneGun = new(TowerUnitType.DroneGun)
    {
        Look = new(ShapeDroneGun) { Hinge = new(0, 2.45f, 0.16f), Muzzle = new(0, 2.26f, 0.94f), Kick = 0.06f, Extras = propellers, Flies = true },
        ScaleInMenu = 0.86f,
        FlashAbove = 0.35f,
        Heavy = HeavyDroneBullet,
        Steel = [220, 290, 460],
        FirstStar = new(Damage: 30, ShotsPerSecond: 2, Health: 400, Radius: 8),
        VainSkills = NeedBullets,
        Recipe = BuildDroneGun,
    };

    private static Node BuildDroneGun(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var gun = post.Part(turret, Cradle);
        var barrels = new Node("Barrels") { LocalAngles = new Vector3(0, -90, 0) };
        gun.Children.Add(barrels);
        var guns = new GunBulletController { bulletPrefab = DroneBullet, isNeedHaptic = false, delayBetweenBullets = 0.06f };
        var muzzle = post.Muzzle(barrels, guns, MuzzleEffects.DroneGun);
        foreach (var side in Both.Sides)
        {
            var barrel = new Node("Barrel") { LocalPosition = new Vector3(0.12f * side, 0, 0) };
            muzzle.Children.Add(barrel);
            guns.bulletPoints.Add(barrel);
        }
        var spinning = Enumerable.Range(Extra, propellers.Length).Select(bone => post.Part(turret.Children[0], bone)).ToList();
        var tower = new DroneGunUnit
        {
            gunTransform = gun, dronePropellersByUpgrades = { [0] = new DronePropeller(spinning) }, droneRotatePropellersSpeed = 1500,
        };
        var node = post.Stand(tower, turret, muzzle);
        tower.checkYPositionForRange = true;
        post.Body.Components.Add(new Speaker { Sound = MachineSounds.Drone, Loops = true, InWorld = 1, StartsByItself = true });
        return node;
    }

    /// <summary>A landing pad with a drone above it, which carries two guns.</summary>
    private static void ShapeDroneGun(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.Use(BlueDark).Drum(new(0, 1.25f, 0), 0.90f, 0.10f, sides: 20)
            .Use(White.Lit(0.15f)).Lathe(new(0, 1.35f, 0), [(0.60f, 0), (0.70f, 0.01f), (0.60f, 0.012f)], 20, 0)
            .Box(new(0, 1.36f, 0), new(0.12f, 0.03f, 0.56f), 0.01f).Box(new(0, 1.36f, 0), new(0.56f, 0.03f, 0.12f), 0.01f);
        m.On(Top).Use(Blue.Shiny(0.5f)).Ball(new(0, 2.48f, 0), new Vector3(0.44f, 0.28f, 0.52f), 4)
            .Use(BlueDark).Box(new(0, 2.72f, -0.08f), new(0.34f, 0.12f, 0.54f), 0.06f, smooth: 2)
            .Use(IronDark).Ball(new(0, 2.52f, 0.38f), new Vector3(0.26f, 0.18f, 0.18f)).Use(Spark).Ball(new(0, 2.52f, 0.52f), new Vector3(0.14f, 0.11f, 0.07f));
        for (var i = 0; i < 4; i++)
        {
            var at = propellers[i];
            m.On(Top).Use(trim).Rod(new(at.X * 0.4f, 2.52f, at.Z * 0.4f), at with { Y = 2.54f }, 0.065f)
                .Use(Iron).Drum(at with { Y = 2.46f }, 0.09f, 0.16f, sides: 10)
                .Use(star > 2 ? Gold : Blue).Lathe(at with { Y = 2.57f }, [(0.37f, 0), (0.42f, 0.01f), (0.42f, 0.09f), (0.37f, 0.10f)], 20, 0.01f);
            m.On(Extra + i).Use(White).Box(at + new Vector3(0, 0.01f, 0), new(0.70f, 0.03f, 0.10f), 0.01f, turn: new(0, i * 40, 0))
                .Use(Gold).Drum(at, 0.05f, 0.06f, sides: 8);
        }
        foreach (var side in Both.Sides)
        {
            m.On(Slide).Use(Iron).Box(new(side * 0.22f, 2.26f, 0.16f), new(0.17f, 0.17f, 0.42f), 0.05f)
                .Use(IronDark).Rod(new(side * 0.22f, 2.26f, 0.34f), new(side * 0.22f, 2.26f, 0.88f), 0.055f)
                .Use(trim).Rod(new(side * 0.22f, 2.26f, 0.78f), new(side * 0.22f, 2.26f, 0.92f), 0.08f);
        }
    }
}
