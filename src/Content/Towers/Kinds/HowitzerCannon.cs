/*
 * Defines a slow, long-range gun that throws a single heavy shell with a large blast. The kind
 * gives the numbers: 220 damage once in 4 seconds, between a blind radius of 5 and a radius of 14.
 * Recipe hangs a GrenadeController on the cradle and passes the finished tower through Lobbing;
 * Look draws the model with the barrel already raised. That slope is part of the drawing, so
 * hinge, pitch and muzzle have to change together.
 */
using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>
    /// Shared by the hinge in the kind and by the drawing of the barrel, so both turn about one
    /// point. It must stay above HowitzerCannon, whose initialiser reads it at once.
    /// </summary>
    private static readonly Vector3 barrelAt = new(0, 1.70f, 0);

    /// <summary>Heard before it comes down.</summary>
    public static readonly Template<Grenade> HowitzerShell = new("Shots/HowitzerShell", static () =>
    {
        // The shell follows its path with its nose, unlike the tumbling grenade of the launcher.
        // It is kept in a variable because the speaker has to be added to the node that Thrown
        // returns.
        var shell = Ammunition.Thrown(
            new Grenade { isFlyByTime = false, flySpeed = 10, isNeedFollowRotation = true, isNeedExplosivePush = true, explosionForce = 1500 },
            Layer.SquadShot, 2.8f, ShotModels.Bomb, ShotEffects.ShellSmoke, BlastEffects.ExplosionLarge);
        shell.Components.Add(new Speaker { Sound = TowerSounds.ShellFalls, InWorld = 1, StartsByItself = true });
        return shell;
    });

    /// <summary>Rarely, far away, and then nothing stands there any more.</summary>
    public static readonly TowerKind HowitzerCannon = new(TowerUnitType.HowitzerCannon)
    {
        Look = new(ShapeHowitzerCannon) { Hinge = barrelAt, Muzzle = new(0, 2.62f, 2.07f), Kick = 0.5f },
        Steel = [220, 290, 460],
        FirstStar = new(Damage: 220, ShotsPerSecond: 0.25f, Health: 400, Radius: 14, BlindRadius: 5, HalfAngle: 60),
        LooksUpTheLane = true,
        VainSkills = NeedBullets,
        Recipe = BuildHowitzerCannon,
    };

    private static Node BuildHowitzerCannon(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var turret = post.Turret();
        var cannon = new GrenadeController { grenadePrefab = HowitzerShell, defaultGrenadesOffsets = { Vector3.Zero }, yControlPointsOffset = 0.4f };
        // The cradle hangs directly on the turret here, so Lobbing gets the turret itself and not
        // a child of it, as it does where SideTurret is used.
        return Lobbing(post.Stand(new HowitzerCannonUnit(), turret, post.Muzzle(post.Part(turret, Cradle), cannon, MuzzleEffects.Howitzer)), turret);
    }

    /// <summary>A long heavy barrel between two wheels.</summary>
    private static void ShapeHowitzerCannon(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.62f, 0.16f, sides: 18)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 1.52f, -0.30f), new(0.66f, 0.30f, 1.04f), 0.09f, smooth: 2);
        foreach (var side in Both.Sides)
        {
            Wheels.Tyre(m, new(side * 0.66f, 1.68f, 0.05f), 0.42f, 0.18f, trim);
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.38f, 1.72f, 0.06f), new(0.13f, 0.52f, 0.52f), 0.06f, 0.7f, 2)
                .Box(new(side * 0.52f, 2.02f, 0.62f), new(0.66f, 0.62f, 0.10f), 0.05f, smooth: 2, turn: new(-16, side * 12, 0));
        }
        // A negative pitch raises the front. The barrel ends 2.25 from the hinge, so at 24 degrees
        // its end lies 0.92 up and 2.06 ahead, at y 2.62, and Muzzle in the kind sits just in
        // front of it.
        using (m.On(Slide).Place(barrelAt, pitch: -24))
        {
            // The black disc stands for the bore: its centre at 2.255 and its half depth of 0.02
            // bring it a little out of the end face at 2.25, so it isn't hidden in the iron.
            m.Use(Iron).Rod(new(0, 0, -0.55f), new(0, 0, 0.40f), 0.27f, 0.23f, 16, 0.05f).Rod(new(0, 0, 0.30f), new(0, 0, 1.95f), 0.18f, 0.155f, 16)
                .Use(IronDark).Rod(new(0, 0, 1.80f), new(0, 0, 2.25f), 0.245f, sides: 16, bevel: 0.06f)
                .Use(Black).Ball(new(0, 0, 2.255f), new Vector3(0.16f, 0.16f, 0.02f), 1)
                .Use(trim).Rod(new(0, 0, 0.55f), new(0, 0, 0.68f), 0.215f, sides: 16).Rod(new(0, 0, 1.35f), new(0, 0, 1.46f), 0.20f, sides: 16);
            if (star == 4)
                m.Use(Fire).Box(new(0, 0.20f, 1.00f), new(0.08f, 0.05f, 0.55f), 0.02f);
        }
        m.On(Foot);
        for (var i = 0; i < 3; i++)
            m.Use(Copper).Lathe(new(0.78f, 1.26f, -0.42f + i * 0.22f), [(0, 0), (0.085f, 0.01f), (0.085f, 0.26f), (0.05f, 0.36f), (0, 0.42f)], 10, 0.01f);
    }
}
