using static Content.Paints;

namespace Content;

/// <summary>The player's headquarters. It faces +z; the camera sees its back and its roof. Each loss leaves it in a worse state.</summary>
public static class BaseFigure
{
    public const int House = 0, Radar = 1;

    private static readonly Vector3 radar = new(-1.70f, 2.75f, 0.20f);

    public static readonly Figure Figure = new("Camp/Base", Rig.Of(radar),
        [.. Enumerable.Range(0, 4).Select(static harm => new Model($"Camp/Base {harm}", m => Build(m, harm)) { Bones = 2 })])
    {
        Moves = Rig.Always(Rig.Spin(0.2f, Vector3.UnitY, Radar)),
    };

    /// <summary>Harm goes from 0, whole, to 3, about to fall.</summary>
    private static void Build(MeshBuilder m, int harm)
    {
        Walls(m.On(House), harm);
        Roof(m, harm);
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            Turret(m, x * 3.15f, z * 1.45f, isBroken: harm > 0 && (x, z) == (-1, 1) || harm > 1 && (x, z) == (1, 1) || harm > 2 && (x, z) == (-1, -1));
        if (harm > 0)
            Rubble(m, harm);
        if (harm < 2)
        {
            m.On(Radar)
                .Use(White)
                .Lathe(radar, [(0, 0), (0.30f, 0.06f), (0.62f, 0.26f), (0.66f, 0.30f), (0.60f, 0.30f), (0.28f, 0.11f), (0, 0.06f)], 18, 0.01f, new(52, 0, 0))
                .Use(Red).Ball(radar + new Vector3(0, 0.34f, 0.42f), 0.08f, 1).Use(Steel).Rod(radar, radar + new Vector3(0, 0.32f, 0.40f), 0.025f);
        }
        else
            m.On(Radar).Use(Iron).Rod(radar, radar + new Vector3(0.10f, 0.30f, 0), 0.05f);
        m.Shade(fine: 0.9f);
    }

    private static void Walls(MeshBuilder m, int harm)
    {
        var wall = Cream.Mix(Black, 0.10f * harm);
        m.Use(Concrete.Dark(0.12f)).Box(new(0, 0.18f, 0), new(7.0f, 0.36f, 3.9f), 0.12f, smooth: 2)
            .Use(wall).Box(new(0, 1.05f, 0), new(5.9f, 1.6f, 3.0f), 0.34f, 0.96f, 3)
            .Use(BlueDark).Box(new(0, 0.52f, 0), new(6.04f, 0.36f, 3.14f), 0.12f, smooth: 2)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 1.96f, 0), new(6.4f, 0.40f, 3.5f), 0.16f, 0.95f, 2)
            .Use(wall.Dark(0.05f)).Box(new(0, 2.15f, 0), new(5.4f, 0.12f, 2.6f), 0.05f);
        foreach (var side in Both.Sides)
        {
            for (var i = 0; i < 5; i++)
            {
                if (side == 1 && i == 2)
                    continue;
                var isDark = (i + side + 5) % 4 < harm;
                m.Use(Black).Box(new(-2.2f + i * 1.1f, 1.28f, side * 1.46f), new(0.60f, 0.46f, 0.16f), 0.06f);
                if (!isDark)
                    m.Use(Gold.Light(0.3f).Lit(0.45f)).Box(new(-2.2f + i * 1.1f, 1.28f, side * 1.50f), new(0.44f, 0.30f, 0.14f), 0.04f);
            }
        }
        m.Use(IronDark).Box(new(0, 0.88f, 1.48f), new(1.14f, 1.30f, 0.20f), 0.07f).Use(Gold).Box(new(0, 1.58f, 1.52f), new(1.36f, 0.14f, 0.22f), 0.05f)
            .Use(Steel).Box(new(0, 0.86f, 1.59f), new(0.05f, 1.10f, 0.04f), 0.01f).Use(Concrete).Box(new(0, 0.16f, 2.02f), new(1.5f, 0.22f, 0.40f), 0.05f);
    }

    private static void Roof(MeshBuilder m, int harm)
    {
        m.Use(Cream).Drum(new(0.50f, 2.15f, 0), 1.05f, 0.66f, 0.98f, 22, 0.08f).Use(BlueDark).Drum(new(0.50f, 2.42f, 0), 1.04f, 0.16f, 1.03f, 22, 0.02f)
            .Use(Steel).Drum(new(-1.70f, 2.15f, 0.2f), 0.16f, 0.55f).Use(ConcreteDark).Box(new(-2.35f, 2.34f, -0.8f), new(0.7f, 0.30f, 0.6f), 0.06f)
            .Use(IronDark).Drum(new(-2.35f, 2.48f, -0.8f), 0.22f, 0.05f);
        if (harm < 3)
        {
            m.Use(Blue.Shiny(0.45f)).Lathe(new(0.50f, 2.78f, 0), [(1.20f, 0), (1.20f, 0.14f), (1.02f, 0.34f), (0.62f, 0.60f), (0, 0.72f)], 24, 0.05f)
                .Use(Gold).Lathe(new(0.50f, 2.76f, 0), [(1.18f, 0.02f), (1.25f, 0.04f), (1.25f, 0.12f), (1.18f, 0.14f)], 24, 0.01f)
                .Slab(new(0.50f, 3.47f, -0.30f), MeshBuilder.Star(0.56f), 0.18f, 0.05f, new(-102, 0, 0));
        }
        else
        {
            m.Use(BlueDark).Lathe(new(0.50f, 2.78f, 0), [(1.20f, 0), (1.20f, 0.14f), (1.08f, 0.26f), (0.98f, 0.10f), (0, 0.04f)], 9, 0.05f, new(5, 20, 4))
                .Use(Black).Drum(new(0.50f, 2.80f, 0), 0.92f, 0.05f);
        }
        m.Use(Steel).Rod(new(2.45f, 2.1f, -0.8f), new(2.45f, 4.4f, -0.8f), 0.06f, 0.04f).Use(Gold).Ball(new(2.45f, 4.45f, -0.8f), 0.12f, 2);
        if (harm < 2)
            m.Use(Blue).Cloth(10, 4, static (u, v) => new(2.47f + u * 1.35f, 4.30f - v * 0.80f - 0.10f * u, -0.8f + 0.15f * u * MathF.Sin(u * 7)));
        else // torn
        {
            m.Use(BlueDark)
                .Cloth(10, 4,
                    static (u, v) => new(2.47f + u * (0.55f + 0.45f * MathF.Abs(MathF.Sin(v * 8))), 4.30f - v * 0.80f - 0.22f * u,
                    -0.8f + 0.15f * u * MathF.Sin(u * 7)));
        }
    }

    private static void Turret(MeshBuilder m, float x, float z, bool isBroken)
    {
        if (isBroken)
        {
            m.Use(Concrete.Dark(0.15f)).Drum(new(x, 0, z), 0.62f, 1.55f, 0.56f, 12, 0.08f).Use(Black).Drum(new(x, 1.50f, z), 0.44f, 0.08f)
                .Use(Concrete.Dark(0.2f)).Box(new(x + 0.32f, 1.66f, z), new(0.34f, 0.46f, 0.42f), 0.08f, 0.6f, turn: new(0, 20, 10))
                .Box(new(x - 0.20f, 1.58f, z + 0.32f), new(0.40f, 0.30f, 0.26f), 0.08f, 0.6f, turn: new(12, 50, 0));
            return;
        }
        m.Use(Concrete).Drum(new(x, 0, z), 0.62f, 2.3f, 0.54f, 14, 0.08f)
            .Use(Blue.Shiny(0.4f)).Lathe(new(x, 2.28f, z), [(0.70f, 0), (0.70f, 0.10f), (0.40f, 0.42f), (0, 0.62f)], 16, 0.04f)
            .Use(Gold).Ball(new(x, 2.95f, z), 0.11f, 2).Use(Black).Box(new(x, 1.60f, z + MathF.CopySign(0.55f, z)), new(0.16f, 0.40f, 0.10f), 0.03f);
    }

    /// <summary>Soot, cracks and fallen stones; ever more of them.</summary>
    private static void Rubble(MeshBuilder m, int harm)
    {
        var random = new Random(7);
        for (var i = 0; i < harm * 7; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            Vector3 at = new(random.NextSingle() * 6 - 3, 0.36f, side * (1.62f + random.NextSingle() * 0.35f));
            m.Use(i % 3 == 0 ? Concrete : i % 3 == 1 ? Cream.Dark(0.2f) : Blue.Dark(0.2f))
                .Rock(at, new Vector3(0.14f + 0.16f * random.NextSingle(), 0.14f, 0.16f), i, smooth: 2);
        }
        for (var i = 0; i < harm * 3; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            float x = -2.6f + random.NextSingle() * 5.2f, y = 0.85f + random.NextSingle() * 0.7f;
            m.Use(Black)
                .Tube([new(x, y + 0.32f, side * 1.49f), new(x + 0.10f, y + 0.12f, side * 1.50f), new(x - 0.06f, y - 0.06f, side * 1.505f),
                    new(x + 0.08f, y - 0.34f, side * 1.51f)], 0.035f, 4, 0.3f)
                .Ball(new(random.NextSingle() * 4.4f - 2.4f, 2.20f, random.NextSingle() * 2 - 1), new Vector3(0.30f, 0.03f, 0.24f), 2);
        }
    }
}
