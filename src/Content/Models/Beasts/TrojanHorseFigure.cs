using static Content.Paints;

namespace Content;

/// <summary>A wooden horse on wheels, full of riflemen. Its flap opens for each of them.</summary>
public static class TrojanHorseFigure
{
    public const int Body = 0, FrontAxle = 1, RearAxle = 2, Flap = 3, Head = 4;

    /// <summary>Where the riflemen come out.</summary>
    public static readonly Vector3 Door = new(0, 0.6f, -1.9f);

    private const float Radius = 0.46f;

    private static readonly Vector3 front = new(0, Radius, 1.15f), rear = new(0, Radius, -1.15f), flap = new(0, 1.15f, -1.28f), head = new(0, 2.85f, 1.10f);

    public static readonly Figure Figure = new("Enemies/TrojanHorse", Rig.Of(front, rear, flap, head), new Model("Enemies/TrojanHorse", Build) { Bones = 5 })
    {
        Moves = new Moves
        {
            Lean = -0.8f,
            Body =
            [
                new Move(new Clip("Death", 1.5f, Topple)) { On = "Death", Stays = true },
                new Move(new Clip("Open", 1.4f, Open) { Events = [new(0, "Open")] }) { On = "Attack" },
                new Move(new Clip("Roll", 1, static (float phase, ref Pose pose) =>
                {
                    pose[FrontAxle].Turn = pose[RearAxle].Turn = Beat.Lean(360 * phase);
                    pose[Head].Turn = Beat.Lean(3 * Beat.Wave(phase * 2), 0, 2 * Beat.Wave(phase));
                }) { Loops = true, Stride = MathF.Tau * Radius }),
            ],
        },
    };

    /// <summary>For as long as one rifleman needs.</summary>
    private static void Open(float phase, ref Pose pose) =>
        pose[Flap].Turn = Beat.Lean(-112 * (Beat.Ramp(phase, 0, 0.3f) - Beat.Ramp(phase, 0.7f, 1)));

    /// <summary>Over the wheels of its right side onto its belly, where it rocks a little. The flap and the axles give way.</summary>
    private static void Topple(float phase, ref Pose pose)
    {
        var fall = phase < 0.5f ? phase * phase * 4 : 1 - 0.09f * MathF.Abs(Beat.Wave(phase)) * Beat.Knock(phase, 0.5f, 3);
        var turn = Beat.Lean(0, 0, -96 * fall);
        var edge = new Vector3(1.02f, 0, 0);
        pose[Body].Turn = turn;
        pose[Body].At = edge - Vector3.Transform(edge, turn);
        pose[Head].Turn = Beat.Lean(26 * Beat.Ramp(phase, 0.4f, 0.6f), -22 * Beat.Ramp(phase, 0.1f, 0.6f));
        pose[Flap].Turn = Beat.Lean(-150 * Beat.Ramp(phase, 0.1f, 0.7f));
        pose[FrontAxle].Turn = Beat.Lean(200 * Beat.Ramp(phase, 0, 1), 14 * Beat.Ramp(phase, 0.4f, 0.6f));
        pose[RearAxle].Turn = Beat.Lean(140 * Beat.Ramp(phase, 0, 1), -9 * Beat.Ramp(phase, 0.4f, 0.6f));
    }

    private static void Build(MeshBuilder m)
    {
        m.On(Body).Use(WoodDark).Box(new(0, 0.62f, 0), new Vector3(1.70f, 0.20f, 3.30f), 0.06f, smooth: 2)
            .Use(Wood).Rod(new(0, 1.85f, -1.20f), new(0, 1.85f, 1.05f), 0.82f, 0.76f, 14, 0.14f);
        for (var i = 0; i < 4; i++)
            m.Use(i % 2 == 0 ? Iron : Red).Rod(new(0, 1.85f, -0.98f + i * 0.60f), new(0, 1.85f, -0.82f + i * 0.60f), 0.85f - i * 0.012f, sides: 14);
        foreach (var side in Both.Sides)
        {
            foreach (var z in (ReadOnlySpan<float>)[0.80f, -0.86f])
            {
                m.Use(Wood.Dark(0.1f)).Box(new(side * 0.52f, 1.05f, z), new Vector3(0.34f, 1.05f, 0.42f), 0.08f, 0.82f, 2)
                    .Use(WoodDark).Box(new(side * 0.52f, 0.78f, z), new Vector3(0.42f, 0.18f, 0.50f), 0.05f, smooth: 2);
            }
            for (var window = 0; window < 3; window++)
                m.Use(Black).Box(new(side * 0.79f, 2.00f, -0.62f + window * 0.60f), new Vector3(0.12f, 0.20f, 0.24f), 0.04f);
            Wheels.Tyre(m.On(FrontAxle), front + new Vector3(side * 0.92f, 0, 0), Radius, 0.20f, Gold);
            Wheels.Tyre(m.On(RearAxle), rear + new Vector3(side * 0.92f, 0, 0), Radius, 0.20f, Gold);
        }
        m.On(Body).Use(Red).Box(new(0, 2.60f, -0.05f), new Vector3(1.10f, 0.16f, 1.10f), 0.07f, smooth: 2)
            .Use(Gold).Box(new(0, 2.58f, -0.05f), new Vector3(1.20f, 0.10f, 1.20f), 0.04f, smooth: 2)
            .Slab(new(0, 2.70f, -0.05f), MeshBuilder.Star(0.34f), 0.06f, 0.02f, new(-90, 0, 0))
            .Use(RedDark).Tube([new(0, 2.30f, -1.15f), new(0, 2.45f, -1.50f), new(0, 2.05f, -1.72f), new(0, 1.40f, -1.70f)], 0.15f, 8, 0.4f)
            .Use(Wood).Capsule(new(0, 2.20f, 0.86f), head, 0.46f, 0.34f, 14);
        m.On(Flap).Use(WoodDark).Drum(flap + new Vector3(0, 0.66f, 0.03f), 0.58f, 0.09f, sides: 12, turn: new(-90, 0, 0))
            .Use(Iron).Box(flap + new Vector3(0, 0.66f, -0.08f), new Vector3(0.90f, 0.10f, 0.05f), 0.02f)
            .Use(Gold).Ball(flap + new Vector3(0, 0.95f, -0.10f), 0.07f, 1);
        BuildHead(m.On(Head));
        m.Shade(fine: 0.5f);
    }

    private static void BuildHead(MeshBuilder m)
    {
        m.Use(Wood).Box(new(0, 3.02f, 1.42f), new Vector3(0.58f, 0.58f, 0.96f), 0.17f, 0.9f, 3, new(22, 0, 0))
            .Use(Wood.Light(0.15f)).Box(new(0, 2.80f, 1.86f), new Vector3(0.52f, 0.44f, 0.36f), 0.14f, smooth: 3, turn: new(22, 0, 0))
            .Use(Black).Box(new(0, 2.70f, 2.00f), new Vector3(0.36f, 0.06f, 0.12f), 0.02f, turn: new(22, 0, 0));
        for (var i = 0; i < 5; i++)
            m.Use(RedDark).Box(new(0, 3.32f - i * 0.19f, 1.06f - i * 0.17f), new Vector3(0.16f, 0.34f, 0.26f), 0.07f, smooth: 2, turn: new(-34, 0, 0));
        foreach (var side in Both.Sides)
        {
            m.Use(Wood.Dark(0.1f)).Lathe(new(side * 0.20f, 3.30f, 1.20f), [(0.10f, 0), (0.08f, 0.14f), (0, 0.34f)], 8, 0.01f, new(-8, 0, -side * 10))
                .Use(White).Ball(new(side * 0.285f, 3.10f, 1.50f), new Vector3(0.05f, 0.13f, 0.13f))
                .Use(Alarm).Ball(new(side * 0.32f, 3.09f, 1.53f), new Vector3(0.03f, 0.07f, 0.07f), 1)
                .Use(Black).Ball(new(side * 0.14f, 2.84f, 2.03f), new Vector3(0.05f, 0.06f, 0.03f), 1)
                .Use(Red).Box(new(side * 0.30f, 2.94f, 1.62f), new Vector3(0.06f, 0.09f, 0.76f), 0.02f, turn: new(22, 0, 0));
        }
    }
}
