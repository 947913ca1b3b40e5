using static Content.Paints;
using static Content.TowerFigures;

namespace Content;

/// <summary>Towers that do not shoot, and one that flies.</summary>
internal static class HouseTowers
{
    public static readonly Vector3 KnockBackAt = new(0, 1.60f, 0), KnockBackHead = new(0, 2.05f, 0), DroneAt = new(0, 2.45f, 0.16f);
    public static readonly Vector3[] Propellers = [new(-0.62f, 2.62f, 0.54f), new(0.62f, 2.62f, 0.54f), new(-0.62f, 2.62f, -0.54f), new(0.62f, 2.62f, -0.54f)];

    /// <summary>A tent that grows into a fort. Soldiers come out in front.</summary>
    public static void SoldierBarrack(MeshBuilder m, int star)
    {
        if (star == 1)
        {
            Tent(m);
            return;
        }
        Paint trim = Pedestal.Trim(star), wall = star == 4 ? White.Dark(0.02f) : star == 3 ? Cream : Concrete;
        m.Use(Concrete.Dark(0.12f)).Box(new(0, 0.10f, 0), new(2.9f, 0.20f, 2.5f), 0.06f)
            .Use(wall).Box(new(0, 0.80f, -0.10f), new(2.3f, 1.30f, 1.9f), 0.14f, 0.97f, 2).Use(Black).Box(new(0, 0.62f, 0.86f), new(0.82f, 1.06f, 0.12f), 0.05f)
            .Use(WoodDark).Box(new(0, 1.20f, 0.90f), new(1.04f, 0.14f, 0.16f), 0.04f);
        foreach (var side in Both.Sides)
        {
            // A saddle roof whose ridge runs from front to back.
            m.Use(Blue.Shiny(0.35f)).Box(new(side * 0.68f, 1.72f, -0.10f), new(1.62f, 0.16f, 2.30f), 0.06f, smooth: 2, turn: new(0, 0, -side * 26))
                .Use(WoodDark).Box(new(side * 0.47f, 0.62f, 0.90f), new(0.12f, 1.10f, 0.14f), 0.03f)
                .Use(Gold.Light(0.3f).Lit(0.45f)).Box(new(side * 0.80f, 0.86f, 0.87f), new(0.30f, 0.34f, 0.08f), 0.04f)
                .Use(trim).Box(new(side * 0.80f, 0.66f, 0.90f), new(0.42f, 0.07f, 0.12f), 0.02f);
            if (star > 2)
            {
                m.Use(wall).Drum(new(side * 1.20f, 0, 0.82f), 0.30f, 1.72f, 0.26f, 12)
                    .Use(BlueDark.Shiny(0.35f)).Lathe(new(side * 1.20f, 1.70f, 0.82f), [(0.38f, 0), (0.38f, 0.06f), (0, 0.56f)], 12, 0.03f)
                    .Use(Gold).Ball(new(side * 1.20f, 2.28f, 0.82f), 0.08f, 2);
            }
        }
        m.Use(trim).Box(new(0, 2.03f, -0.10f), new(0.20f, 0.14f, 2.36f), 0.05f, smooth: 2).Slab(new(0, 1.58f, 0.96f), MeshBuilder.Star(0.24f), 0.09f, 0.02f)
            .Use(ConcreteDark).Box(new(0.66f, 2.06f, -0.72f), new(0.30f, 0.66f, 0.30f), 0.05f);
        Flag(m, star);
    }

    /// <summary>A ram that rises as it loads and strikes the ground.</summary>
    public static void KnockBack(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.Use(BlueDark).Drum(new(0, 1.25f, 0), 0.66f, 0.18f, sides: 18);
        for (var i = 0; i < 4; i++)
        {
            using (m.Place(Vector3.Zero, i * 90 + 45))
                m.Use(Iron).Rod(new(0, 1.36f, 0.50f), new(0, 2.45f, 0.50f), 0.065f).Use(trim).Ball(new(0, 2.48f, 0.50f), 0.10f, 2);
        }
        m.On(Extra)
            .Use(Blue.Shiny(0.45f))
            .Lathe(new(0, 1.50f, 0), [(0, 0), (0.74f, 0), (0.82f, 0.12f), (0.80f, 0.34f), (0.56f, 0.52f), (0.40f, 0.86f), (0, 0.90f)], 20, 0.05f)
            .Use(trim).Lathe(new(0, 1.60f, 0), [(0.78f, 0), (0.87f, 0.03f), (0.87f, 0.14f), (0.78f, 0.17f)], 20, 0.02f)
            .Slab(new(0, 2.43f, 0), MeshBuilder.Star(0.26f), 0.09f, 0.02f, new(-90, 0, 0))
            .Use(star == 4 ? Spark : Orange.Lit(0.5f)).Lathe(new(0, 1.98f, 0), [(0.54f, 0), (0.60f, 0.02f), (0.57f, 0.09f), (0.50f, 0.10f)], 20, 0.01f);
    }

    /// <summary>A landing pad with a drone above it, which carries two guns.</summary>
    public static void Drone(MeshBuilder m, int star)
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
            var at = Propellers[i];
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

    private static void Tent(MeshBuilder m)
    {
        m.Use(Wood).Box(new(0, 0.06f, 0), new(2.5f, 0.12f, 2.3f), 0.04f).Use(Blue);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue)
                .Cloth(6, 8,
                    (u, v) => new(side * (0.02f + 1.12f * v + 0.05f * MathF.Sin(v * MathF.PI)), 1.75f - 1.62f * v - 0.08f * MathF.Sin(u * MathF.PI) * (1 - v),
                    -1.0f + 2.0f * u)).Use(White).Cloth(6, 2, (u, v) => new(side * (0.42f + 0.16f * v + 0.05f), 1.20f - 0.24f * v + 0.02f, -1.01f + 2.02f * u))
                .Use(BlueDark).Cloth(2, 6, (u, v) => new(side * (0.30f * u + 0.85f * u * v + 0.08f), 1.64f - 1.52f * v, 0.96f));
        }
        m.Use(BlueDark).Cloth(6, 6, static (u, v) => new((u - 0.5f) * 2.2f * v, 1.70f - 1.58f * v, -0.96f))
            .Use(WoodDark).Rod(new(0, 0.05f, 1.0f), new(0, 1.92f, 1.0f), 0.06f).Rod(new(0, 1.76f, -1.05f), new(0, 1.76f, 1.05f), 0.05f)
            .Use(Gold).Ball(new(0, 1.96f, 1.0f), 0.09f, 2).Use(Wood).Box(new(1.02f, 0.30f, 0.82f), new(0.42f, 0.40f, 0.42f), 0.03f)
            .Use(WoodDark).Box(new(1.02f, 0.30f, 0.82f), new(0.45f, 0.08f, 0.45f), 0.02f);
        Pedestal.Sandbags(m, 1.42f, 5, 110, 250);
    }

    private static void Flag(MeshBuilder m, int star)
    {
        m.Use(Steel).Rod(new(-0.95f, 1.3f, -0.85f), new(-0.95f, 3.0f, -0.85f), 0.045f).Use(Gold).Ball(new(-0.95f, 3.05f, -0.85f), 0.08f, 2)
            .Use(Blue).Cloth(8, 3, static (u, v) => new(-0.93f + u * 0.85f, 2.92f - v * 0.50f, -0.85f + 0.09f * u * MathF.Sin(u * 7)));
        if (star == 4)
            m.Use(Spark).Ball(new(0, 2.20f, 0.96f), 0.13f).Ball(new(0, 2.20f, -1.16f), 0.13f);
    }
}
