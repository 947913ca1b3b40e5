using static Content.Paints;

namespace Content;

/// <summary>What lies in the enemies' way.</summary>
public static class TrapFigures
{
    /// <summary>The coil of a wire obstacle; the net, its rope and its palm in a web trap.</summary>
    public const int Ground = 0, Coil = 1, Net = 1, Palm = 2;

    public static readonly Model Mine = new("Traps/Mine", static m => BuildMine(m, Iron, Blue, Spark));
    public static readonly Model EnemyMine = new("Traps/EnemyMine", static m => BuildMine(m, IronDark, Red, Alarm));

    /// <summary>Barbed wire between posts, 2.4 m across the road. The coil can rise out of the ground and shake.</summary>
    public static readonly Figure Wire = new("Traps/Wire", Rig.Of(Vector3.Zero), new Model("Traps/Wire", BuildWire) { Bones = 2 });

    /// <summary>A net on the ground, tied to a bent palm that springs up with whoever steps in.</summary>
    public static readonly Figure Web = new("Traps/Web", Rig.Of(Vector3.Zero, new Vector3(1.75f, 0, 0)), new Model("Traps/Web", BuildWeb) { Bones = 3 })
    {
        Moves = new Moves
        {
            Body =
            [
                new Move(new Clip("Close", 0.5f, Tighten)) { On = "ActivateWeb", Stays = true },
                new Move(new Clip("CarryOff", 1.1f, Swing)) { On = "ActivateTrap", Stays = true, Blend = 0.2f },
                new Move(new Clip("PalmIdle", 3, Lie) { Loops = true }) { On = "PalmIdle", Stays = true, Blend = 0.4f },
                new Move(new Clip("Lie", 3, Lie) { Loops = true }),
            ],
        },
    };

    /// <summary>Mud with bubbles and reeds.</summary>
    public static readonly Model Swamp = new("Traps/Swamp", static m =>
    {
        m.Use(0x5B4A2C).Lathe(Vector3.Zero, [(1.74f, 0), (1.62f, 0.09f), (1.35f, 0.05f), (0, 0.05f)], 26, 0.01f)
            .Use(0x6F6A2E).Lathe(Vector3.Zero, [(1.2f, 0.05f), (1.1f, 0.07f), (0, 0.07f)], 22, 0.005f);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var radius = 0.25f + i * 0.1f;
            m.Use(0x8C8A44).Ball(new(sine * radius, 0.07f, cosine * radius), new Vector3(0.09f + i % 3 * 0.04f, 0.07f, 0.09f + i % 3 * 0.04f));
        }
        for (var i = 0; i < 10; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10 + i % 3 * 0.2f);
            var foot = new Vector3(sine * 1.6f, 0.04f, cosine * 1.6f);
            m.Use(Leaf).Rod(foot, foot + new Vector3(sine * 0.1f, 0.42f + i % 3 * 0.12f, cosine * 0.1f), 0.035f, 0.01f, sides: 5);
        }
        m.Shade();
    });

    /// <summary>A plate with a target on it, which somebody in the sky can read.</summary>
    public static readonly Model BombTrigger = new("Traps/BombTrigger", static m =>
    {
        m.Use(IronDark).Drum(Vector3.Zero, 1.15f, 0.08f, sides: 24, bevel: 0.03f);
        for (var ring = 0; ring < 4; ring++)
            m.Use(ring % 2 == 0 ? White : Alarm).Drum(new(0, 0.05f + ring * 0.02f, 0), 1.02f - ring * 0.25f, 0.05f, sides: 24, bevel: 0.01f);
        m.Shade();
    });

    /// <summary>Three grenades on a wire between two pegs, across the road.</summary>
    public static readonly Model Tripwire = new("Traps/Tripwire", static m =>
    {
        m.Use(Steel).Rod(new(-1.2f, 0.34f, 0), new(1.2f, 0.34f, 0), 0.022f, sides: 5);
        foreach (var side in Both.Sides)
        {
            m.Use(Wood).Drum(new(side * 1.2f, 0, 0), 0.075f, 0.5f, sides: 8)
                .Use(Blue).Drum(new(side * 1.2f, 0.4f, 0), 0.09f, 0.1f, sides: 8);
        }
        for (var i = -1; i <= 1; i++)
        {
            m.Use(Olive).Ball(new(i * 0.8f, 0.2f, 0), new Vector3(0.13f, 0.16f, 0.13f))
                .Use(Gold).Drum(new(i * 0.8f, 0.33f, 0), 0.06f, 0.07f, sides: 8);
        }
        m.Shade();
    });

    private static void Lie(float phase, ref Pose pose) => Spring(0, 0.02f * Beat.Wave(phase), ref pose);

    private static void Tighten(float phase, ref Pose pose) => Spring(0.2f * Beat.Ramp(phase, 0, 1), 0, ref pose);

    private static void Swing(float phase, ref Pose pose) => Spring(1, 0.18f * Beat.Wave(phase * 2) * (1 - phase), ref pose);

    /// <summary>The palm is authored upright; at rest the rope holds it down over the net.</summary>
    private static void Spring(float up, float sway, ref Pose pose)
    {
        pose[Palm].Turn = Beat.Lean(0, 0, 52 * (1 - up) + 60 * sway);
        pose[Net].At = new Vector3(0.9f * up, 2.6f * up * up, 0);
    }

    private static void BuildMine(MeshBuilder m, Paint body, Paint ring, Paint light)
    {
        m.Use(body).Lathe(Vector3.Zero, [(0, 0), (0.38f, 0), (0.38f, 0.10f), (0.25f, 0.18f), (0, 0.18f)], 18)
            .Use(ring).Lathe(new(0, 0.02f, 0), [(0.36f, 0), (0.41f, 0.01f), (0.41f, 0.06f), (0.36f, 0.07f)], 18, 0.01f)
            .Use(light).Ball(new(0, 0.19f, 0), new Vector3(0.12f, 0.10f, 0.12f));
        for (var i = 0; i < 6; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 6);
            m.Use(Gold).Drum(new(sine * 0.28f, 0.14f, cosine * 0.28f), 0.035f, 0.07f, sides: 6, bevel: 0.01f);
        }
        m.Shade();
    }

    private static void BuildWire(MeshBuilder m)
    {
        foreach (var side in Both.Sides)
        {
            m.On(Ground)
                .Use(Wood).Rod(new(side * 1.15f, 0, -0.34f), new(side * 1.15f, 0.86f, 0.26f), 0.075f, sides: 8)
                .Rod(new(side * 1.15f, 0, 0.34f), new(side * 1.15f, 0.86f, -0.26f), 0.075f, sides: 8)
                .Use(Linen).Drum(new(side * 1.15f, 0.42f, 0), 0.12f, 0.12f, sides: 8)
                .Use(Blue).Rod(new(side * 1.15f, 0.78f, 0.20f), new(side * 1.15f, 0.90f, 0.29f), 0.085f, sides: 8)
                .Rod(new(side * 1.15f, 0.78f, -0.20f), new(side * 1.15f, 0.90f, -0.29f), 0.085f, sides: 8);
        }
        m.Use(WoodDark).Rod(new(-1.2f, 0.44f, 0), new(1.2f, 0.44f, 0), 0.06f, sides: 8);
        const int Turns = 9, Steps = 10;
        var path = new Vector3[Turns * Steps + 1];
        for (var i = 0; i < path.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Steps);
            path[i] = new(-1.08f + 2.16f * i / (path.Length - 1), 0.42f + 0.34f * cosine, 0.34f * sine);
        }
        m.On(Coil).Use(Steel).Tube(path, 0.026f, 5);
        for (var i = 3; i < path.Length; i += 4)
        {
            m.Use(SteelLight).Box(path[i], new(0.15f, 0.024f, 0.024f), 0.005f, turn: new(0, 40, i * 50))
                .Box(path[i], new(0.024f, 0.15f, 0.024f), 0.005f, turn: new(40, 0, i * 30));
        }
        m.Shade();
    }

    private static void BuildWeb(MeshBuilder m)
    {
        m.On(Ground)
            .Use(Wood).Drum(new(-1.2f, 0, 0), 0.07f, 0.30f, sides: 8).Drum(new(0, 0, 1.2f), 0.07f, 0.30f, sides: 8)
            .Drum(new(0, 0, -1.2f), 0.07f, 0.30f, sides: 8);
        m.On(Net).Use(Linen);
        for (var ring = 1; ring <= 3; ring++)
        {
            var loop = new Vector3[17];
            for (var i = 0; i < loop.Length; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
                loop[i] = new(sine * ring * 0.38f, 0.07f, cosine * ring * 0.38f);
            }
            m.Tube(loop, 0.028f, 5);
        }
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            m.Rod(new(0, 0.07f, 0), new(sine * 1.2f, 0.08f, cosine * 1.2f), 0.025f, sides: 5);
        }
        m.On(Palm).Use(WoodDark);
        Vector3[] trunk = [new(1.75f, 0, 0), new(1.72f, 0.9f, 0), new(1.80f, 1.8f, 0), new(1.95f, 2.7f, 0)];
        m.Tube(trunk, 0.17f, 8, 0.6f);
        for (var i = 0; i < 5; i++)
            m.Use(Wood).Lathe(new(1.74f + i * i * 0.012f, 0.25f + i * 0.5f, 0), [(0.13f, 0), (0.19f - i * 0.012f, 0.08f), (0.12f, 0.11f)], 8, 0.01f);
        for (var i = 0; i < 7; i++)
        {
            using (m.Place(new(1.95f, 2.70f, 0), i * 51))
            {
                m.Use(i % 2 == 0 ? Leaf : Leaf.Light(0.15f))
                    .Cloth(3, 7,
                        static (u, v) => new((u - 0.5f) * 0.50f * MathF.Sin((v * 0.92f + 0.06f) * MathF.PI),
                        0.36f * MathF.Sin(v * 2.2f) - 0.62f * v * v - 0.14f * MathF.Abs(u - 0.5f), 0.08f + 1.30f * v));
            }
        }
        m.Use(Copper.Dark(0.4f)).Ball(new(2.05f, 2.58f, 0.16f), 0.13f).Ball(new(1.84f, 2.56f, -0.14f), 0.13f);
        m.Shade();
    }
}
