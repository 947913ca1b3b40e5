using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>The sniper's feet.</summary>
    private static readonly Vector3 platform = new(0, 2.80f, 0);

    public static readonly Template<Bullet>
        WatcherBullet = new("Shots/WatcherBullet", static () => Pointed(new Tracer { Length = 6, Width = 0.1f, Colour = 0x9CF0FF, Brightness = 3 })),
        HeavyWatcherBullet = new("Shots/HeavyWatcherBullet", static () =>
            Pointed(new Tracer { Length = 9, Width = 0.14f, Colour = 0xB8A8FF, Brightness = 3.6f }));

    /// <summary>Sees farthest and kills with one shot, but nobody below his feet.</summary>
    public static readonly TowerKind WatcherTower = new(TowerUnitType.WatcherTower)
    {
        Look = new(ShapeWatcherTower) { Hinge = platform },
        CrewAt = platform, Watchman = SoldierKinds.Sniper.Figures, ScaleInMenu = 0.59f, IsHigh = true,
        Heavy = HeavyWatcherBullet,
        Steel = [140, 190, 300],
        FirstStar = new(Damage: 95, ShotsPerSecond: 0.6f, Health: 250, Radius: 12, BlindRadius: 2),
        Recipe = BuildWatcherTower,
    };

    private static Node BuildWatcherTower(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.SideTurret();
        var sniper = new ArmedPerson(SoldierKinds.Sniper.Figures.In(LevelManager.Weather));
        var fall = post.Man(sniper, default);
        sniper.Model.SetParent(turret.Children[0], keepWorldPose: false);
        Chassis.Arm(sniper.Muzzle, Firing(WatcherBullet), MuzzleEffects.Watcher);
        post.Data.animator = sniper.Animator;
        var node = post.Stand(new WatchTowerSniperUnit { ragdoll = fall }, turret, sniper.Muzzle, sniper.Spine);
        var tower = node.Need<AngledTower>();
        tower.aimRotateAxis = Vector3.UnitZ; // his rifle lies along −x
        tower.attackAngleVariation = 0.4f; // and beside the chest that turns it
        return node;
    }

    private static Node Pointed(Tracer streak) =>
        Ammunition.Straight(new Bullet { force = 2500, hitEffectPrefab = ShotEffects.CriticalHit }, Layer.SquadShot, streak);

    /// <summary>The sniper stands on the platform; he is a figure of his own, and the Top bone is his ground.</summary>
    private static void ShapeWatcherTower(MeshBuilder m, int star)
    {
        Paint trim = Pedestal.Trim(star), beam = star == 1 ? Wood : star == 4 ? White : Concrete, roof = star == 1 ? Linen : Blue.Shiny(0.35f);
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
        {
            m.Use(beam).Rod(new(x * 0.92f, 0, z * 0.92f), new(x * 0.66f, 2.60f, z * 0.66f), 0.14f, 0.11f, star == 1 ? 8 : 6, 0.03f)
                .Use(star == 1 ? WoodDark : Iron).Rod(new(x * 0.80f, 2.70f, z * 0.80f), new(x * 0.80f, 4.15f, z * 0.80f), 0.05f, sides: 6);
            if (star > 1)
                m.Use(trim).Drum(new(x * 0.92f, 0, z * 0.92f), 0.24f, 0.20f, 0.19f, 8);
        }
        for (var i = 0; i < 4; i++)
        {
            using (m.Place(Vector3.Zero, i * 90))
            {
                m.Use(beam.Dark(0.15f)).Rod(new(-0.86f, 0.35f, 0.88f), new(0.72f, 1.55f, 0.76f), 0.055f, sides: 6)
                    .Rod(new(0.86f, 0.35f, 0.88f), new(-0.72f, 1.55f, 0.76f), 0.055f, sides: 6).Box(new(0, 1.72f, 0.76f), new(1.56f, 0.13f, 0.12f), 0.03f)
                    .Use(star == 1 ? Wood.Light(0.1f) : Blue).Box(new(0, 2.98f, 0.88f), new(1.72f, 0.38f, 0.10f), 0.04f)
                    .Use(star == 1 ? WoodDark : trim).Box(new(0, 3.20f, 0.88f), new(1.84f, 0.09f, 0.15f), 0.03f);
            }
        }
        m.Use(star == 1 ? Wood : Concrete).Box(new(0, 2.70f, 0), new(1.94f, 0.18f, 1.94f), 0.05f)
            .Use(WoodDark).Box(new(0, 2.795f, 0), new(1.70f, 0.03f, 1.70f), 0.01f);
        // An open gable over the back half, so that the sniper is seen from above.
        m.Use(roof).Box(new(0, 4.26f, -0.52f), new(2.06f, 0.11f, 0.98f), 0.04f, smooth: 2, turn: new(-16, 0, 0))
            .Use(star == 1 ? WoodDark : trim).Box(new(0, 4.11f, -0.03f), new(2.12f, 0.12f, 0.10f), 0.03f);
        m.Use(Wood).Box(new(-0.30f, 1.35f, -0.98f), new(0.07f, 2.75f, 0.07f), 0.02f, turn: new(7, 0, 0))
            .Box(new(0.30f, 1.35f, -0.98f), new(0.07f, 2.75f, 0.07f), 0.02f, turn: new(7, 0, 0));
        for (var i = 0; i < 7; i++)
            m.Box(new(0, 0.30f + i * 0.36f, -1.11f + i * 0.044f), new(0.62f, 0.06f, 0.08f), 0.02f);
        if (star < 3)
            return;
        m.Use(Steel).Rod(new(0.86f, 4.1f, -0.86f), new(0.86f, 5.0f, -0.86f), 0.035f).Use(Gold).Ball(new(0.86f, 5.04f, -0.86f), 0.07f, 1)
            .Use(Blue).Cloth(8, 3, static (u, v) => new(0.88f + u * 0.74f, 4.94f - v * 0.42f, -0.86f + 0.08f * u * MathF.Sin(u * 7)));
        if (star == 4)
            m.Use(Spark).Ball(new(-0.84f, 4.28f, 0.02f), 0.12f).Ball(new(0.84f, 4.28f, 0.02f), 0.12f);
    }
}
