using static Content.Paints;

namespace Content;

/// <summary>Tanks of both sides: one hull, and a turret of its own for each. The game turns the turret and pitches the barrel.</summary>
public static class TankFigures
{
    public const int Hull = 0, Turret = 1, Barrel = 2;

    /// <summary>The axis of the turret, where the barrel is hinged, and the lid from which a commander looks.</summary>
    public static readonly Vector3 TurretAt = new(0, 1.10f, -0.10f), BarrelAt = new(0, 1.42f, 0.50f), Hatch = new(0.26f, 1.66f, -0.30f);

    private static readonly Vector3 muzzle = new(0, 1.42f, 2.20f);

    private const float Plate = 0.24f;

    private static readonly Coat theirs = new(Red.Shiny(0.4f), RedDark, Gold), ours = new(Blue.Shiny(0.4f), BlueDark, White);

    public static readonly Figure Tank = Make("Enemies/Tank", theirs, CannonTurret);
    public static readonly Figure TeslaTank = Make("Enemies/TeslaTank", theirs with { Trim = Spark.Lit(0.4f) }, TeslaTurret);
    public static readonly Figure PlasmaTank = Make("Enemies/PlasmaTank", theirs with { Trim = Violet }, PlasmaTurret);
    public static readonly Figure TankShootingAround = Make("Enemies/TankShootingAround", theirs with { Trim = Orange }, RingTurret);
    public static readonly Figure Ours = Make("Vehicles/Tank", ours, CannonTurret);

    public static readonly Figure OursModern = Make("Vehicles/ModernTank", ours with { Trim = Spark.Lit(0.5f) }, PlasmaTurret);

    private readonly record struct Coat(Paint Main, Paint Dark, Paint Trim);

    private static Figure Make(string name, Coat coat, Action<MeshBuilder, Coat> turret) =>
        new(name, Rig.Of(TurretAt, BarrelAt), new Model(name, m =>
        {
            Chassis(m.On(Hull), coat);
            turret(m, coat);
            m.Shade(fine: 0.4f);
        }) { Bones = 3 })
        {
            Moves = Shooting(0.28f), Tread = Plate, Muzzle = muzzle,
        };

    /// <summary>The barrel jumps back and slides out again.</summary>
    private static Moves Shooting(float metres) => new()
    {
        Lean = -2,
        Body =
        [
            new Move(new Clip("Explode", 0.8f, Explode)) { On = "Explode", Stays = true, Blend = 0 },
            new Move(new Clip("Fire", 0.6f, (float phase, ref Pose pose) =>
            {
                var kick = Beat.Knock(phase, 0, 5) * (1 - phase);
                pose[Barrel].At = new Vector3(0, 0, -metres * kick);
                pose[Hull].Turn = Beat.Lean(-3 * kick);
            })) { On = "Attack", Blend = 0.03f },
            .. Moves.Still.Body,
        ],
    };

    /// <summary>The turret is blown off, comes down again and lies askew.</summary>
    private static void Explode(float phase, ref Pose pose)
    {
        var up = 1.5f * Beat.Arc(phase, 0, 0.7f);
        var lies = Beat.Ramp(phase, 0.1f, 0.7f);
        pose[Hull].At = new Vector3(0, -0.08f * lies, 0);
        pose[Turret].At = pose[Barrel].At = new Vector3(0.12f * lies, up - 0.06f * lies, 0);
        pose[Turret].Turn = Beat.Lean(-3 * lies, 0, -9 * lies);
        pose[Barrel].Turn = Beat.Lean(11 * lies);
    }

    private static void Chassis(MeshBuilder m, Coat coat)
    {
        m.Use(coat.Main).Box(new(0, 0.74f, 0), new(1.34f, 0.56f, 2.86f), 0.18f, 0.94f, 2)
            .Box(new(0, 0.72f, 1.22f), new(1.24f, 0.34f, 0.62f), 0.12f, 0.86f, 2, new(-18, 0, 0))
            .Use(coat.Dark).Box(new(0, 1.02f, -1.10f), new(1.12f, 0.14f, 0.60f), 0.05f).Drum(new(0, 1.00f, -0.10f), 0.66f, 0.12f, sides: 18);
        for (var i = 0; i < 5; i++)
        {
            m.Use(i % 2 == 0 ? coat.Trim : Black).Box(new(-0.44f + i * 0.22f, 0.62f, 1.46f), new(0.20f, 0.17f, 0.07f), 0.02f, turn: new(-18, 0, 0));
            if (i < 4)
                m.Use(IronDark).Box(new(-0.36f + i * 0.24f, 1.10f, -1.10f), new(0.14f, 0.04f, 0.46f), 0.015f);
        }
        foreach (var side in Both.Sides)
        {
            var x = side * 0.88f;
            Wheels.Tread(m, x, 3.10f, 0.80f, 0.54f, Plate, Steel);
            m.Use(coat.Main).Box(new(x, 0.94f, -0.05f), new(0.66f, 0.13f, 2.78f), 0.06f, smooth: 2)
                .Box(new(x, 0.88f, 1.42f), new(0.66f, 0.12f, 0.42f), 0.05f, turn: new(32, 0, 0))
                .Use(Gold.Light().Lit(0.5f)).Ball(new(side * 0.52f, 0.86f, 1.44f), new Vector3(0.11f, 0.11f, 0.07f))
                .Use(IronDark).Drum(new(side * 0.52f, 0.86f, 1.36f), 0.14f, 0.08f, turn: new(90, 0, 0))
                .Rod(new(side * 0.60f, 0.92f, -1.38f), new(side * 0.66f, 1.42f, -1.58f), 0.09f, 0.11f)
                .Use(Black).Ball(new(side * 0.66f, 1.425f, -1.585f), new Vector3(0.08f, 0.02f, 0.08f), 1);
        }
        m.Use(Linen).Rod(new(0.68f, 1.10f, -0.85f), new(1.10f, 1.10f, -0.85f), 0.13f)
            .Use(coat.Dark).Box(new(-0.88f, 1.07f, -0.72f), new(0.44f, 0.18f, 0.80f), 0.06f, smooth: 2)
            .Use(IronDark).Rod(new(-0.96f, 1.05f, 0.10f), new(-0.96f, 1.05f, 0.95f), 0.045f)
            .Use(Wood).Rod(new(0.92f, 1.05f, 0.05f), new(0.92f, 1.05f, 0.85f), 0.05f);
    }

    /// <summary>A rounded block with a hatch and an angry look.</summary>
    private static void Tower(MeshBuilder m, Coat coat, bool hasHatch = true)
    {
        m.On(Turret).Use(coat.Main).Box(new(0, 1.40f, -0.12f), new(1.40f, 0.58f, 1.50f), 0.24f, 0.80f, 3)
            .Use(Linen).Rod(new(-0.46f, 1.42f, -0.96f), new(0.46f, 1.42f, -0.96f), 0.15f)
            .Use(IronDark).Rod(new(0.50f, 1.6f, -0.55f), new(0.55f, 2.5f, -0.70f), 0.022f, 0.012f, 5).Use(coat.Trim).Ball(new(0.55f, 2.5f, -0.70f), 0.05f, 1);
        if (hasHatch)
        {
            m.Use(coat.Dark).Drum(new(0.26f, 1.66f, -0.30f), 0.28f, 0.10f, sides: 16)
                .Use(IronDark).Box(new(0.26f, 1.78f, -0.30f), new(0.20f, 0.05f, 0.06f), 0.02f)
                .Use(coat.Trim).Slab(new(-0.26f, 1.70f, -0.10f), MeshBuilder.Star(0.24f), 0.06f, turn: new(-90, 0, 0));
        }
        foreach (var side in Both.Sides)
        {
            m.Use(White).Box(new(side * 0.33f, 1.46f, 0.57f), new(0.28f, 0.17f, 0.08f), 0.05f, smooth: 2, turn: new(-10, 0, side * 18))
                .Use(Black).Ball(new(side * 0.29f, 1.45f, 0.62f), new Vector3(0.055f, 0.06f, 0.02f), 1);
        }
    }

    private static void CannonTurret(MeshBuilder m, Coat coat)
    {
        Tower(m, coat);
        m.On(Barrel).Use(coat.Dark).Box(new(0, 1.40f, 0.64f), new(0.38f, 0.38f, 0.34f), 0.12f, smooth: 2)
            .Use(Iron).Rod(BarrelAt with { Z = 0.75f }, BarrelAt with { Z = 1.95f }, 0.13f, 0.12f, 14)
            .Use(IronDark).Rod(BarrelAt with { Z = 1.85f }, muzzle, 0.20f, sides: 14, bevel: 0.05f)
            .Use(Black).Ball(muzzle, new Vector3(0.13f, 0.13f, 0.015f), 1)
            .Use(coat.Trim).Rod(BarrelAt with { Z = 1.40f }, BarrelAt with { Z = 1.52f }, 0.158f, sides: 14);
    }

    private static void TeslaTurret(MeshBuilder m, Coat coat)
    {
        Tower(m, coat, hasHatch: false);
        m.Use(Iron).Drum(new(0, 1.66f, -0.20f), 0.22f, 0.85f, 0.14f, 14);
        for (var i = 0; i < 4; i++)
        {
            m.Use(Copper)
                .Lathe(new(0, 1.74f + i * 0.18f, -0.20f), [(0.16f, 0), (0.40f - i * 0.04f, 0.02f), (0.40f - i * 0.04f, 0.09f), (0.16f, 0.11f)], 16, 0.03f);
        }
        m.Use(Spark).Ball(new(0, 2.62f, -0.20f), 0.27f, 3)
            .Use(Steel).Lathe(new(0, 2.57f, -0.20f), [(0.26f, 0), (0.36f, 0.02f), (0.36f, 0.08f), (0.26f, 0.10f)], 16);
        m.On(Barrel).Use(coat.Dark).Box(new(0, 1.40f, 0.64f), new(0.34f, 0.34f, 0.30f), 0.10f, smooth: 2);
        foreach (var side in Both.Sides)
        {
            m.Use(Copper).Rod(new(side * 0.10f, 1.42f, 0.72f), new(side * 0.16f, 1.42f, 1.30f), 0.05f, 0.035f)
                .Use(Spark).Ball(new(side * 0.16f, 1.42f, 1.34f), 0.08f, 2);
        }
    }

    private static void PlasmaTurret(MeshBuilder m, Coat coat)
    {
        var glow = ((Paint)0xC58CFF).Lit(1);
        Tower(m, coat, hasHatch: false);
        m.Use(glow).Ball(new(0, 1.72f, -0.25f), new Vector3(0.32f, 0.22f, 0.32f), 3)
            .Use(coat.Dark).Lathe(new(0, 1.64f, -0.25f), [(0.30f, 0), (0.42f, 0.02f), (0.40f, 0.12f), (0.30f, 0.13f)], 18);
        m.On(Barrel).Use(coat.Dark).Box(new(0, 1.42f, 0.66f), new(0.46f, 0.42f, 0.40f), 0.13f, smooth: 2)
            .Use(glow).Rod(new(0, 1.42f, 0.80f), new(0, 1.42f, 1.95f), 0.085f).Ball(new(0, 1.42f, 2.0f), 0.14f);
        foreach (var side in Both.Sides)
            m.Use(coat.Main).Box(new(side * 0.20f, 1.42f, 1.40f), new(0.10f, 0.26f, 1.30f), 0.04f, smooth: 2);
        for (var i = 0; i < 4; i++)
            m.Use(Steel).Drum(new(0, 1.42f, 0.95f + i * 0.26f), 0.15f, 0.07f, sides: 12, turn: new(90, 0, 0));
    }

    /// <summary>Six mortars in a ring.</summary>
    private static void RingTurret(MeshBuilder m, Coat coat)
    {
        m.On(Turret)
            .Use(coat.Main).Lathe(new(0, 1.10f, -0.10f), [(0, 0), (0.80f, 0.02f), (0.86f, 0.20f), (0.70f, 0.52f), (0.30f, 0.66f), (0, 0.68f)], 20, 0.05f)
            .Use(coat.Trim).Slab(new(0, 1.80f, -0.10f), MeshBuilder.Star(0.26f), 0.08f, turn: new(-90, 0, 0));
        for (var i = 0; i < 6; i++)
        {
            using (m.Place(new(0, 1.34f, -0.10f), i * 60))
            {
                m.Use(Iron).Rod(new(0, 0, 0.55f), new(0, 0.30f, 1.05f), 0.15f, 0.17f, 12)
                    .Use(IronDark).Rod(new(0, 0.26f, 0.98f), new(0, 0.36f, 1.15f), 0.20f, sides: 12, bevel: 0.04f)
                    .Use(Black).Ball(new(0, 0.36f, 1.152f), new Vector3(0.14f, 0.14f, 0.015f), 1, new(-31, 0, 0));
            }
        }
    }
}
