using static Content.Paints;
using static Content.TowerFigures;

namespace Content;

/// <summary>Towers that see far.</summary>
internal static class HighTowers
{
    public static readonly Vector3 WatcherAt = new(0, 2.80f, 0), TeslaAt = new(0, 2.90f, 0), LaserAt = new(0, 1.95f, 0.10f), LaserBlades = new(0, 1.95f, 0.60f);

    /// <summary>The sniper stands on the platform; he is a figure of his own, and the Top bone is his ground.</summary>
    public static void Watcher(MeshBuilder m, int star)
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

    public static void Tesla(MeshBuilder m, int star)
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

    /// <summary>A lens on a turning fork, with blades that spin up.</summary>
    public static void Laser(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        Paint trim = Pedestal.Trim(star), beam = ((Paint)0xFF5A8A).Lit(1);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.56f, 0.20f, sides: 18);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Shiny(0.4f)).Box(new(side * 0.54f, 1.76f, 0), new(0.18f, 0.84f, 0.54f), 0.08f, 0.7f, 2)
                .Use(trim).Drum(new(side * 0.62f, 1.95f, 0.10f), 0.17f, 0.08f, sides: 12, turn: new(0, 0, -side * 90));
        }
        m.On(Slide).Use(White.Shiny(0.5f)).Box(new(0, 1.95f, 0.02f), new(0.72f, 0.56f, 1.02f), 0.22f, smooth: 3)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 2.22f, -0.10f), new(0.24f, 0.12f, 0.86f), 0.05f, smooth: 2)
            .Use(Iron).Rod(new(0, 1.95f, 0.45f), new(0, 1.95f, 1.15f), 0.10f, sides: 12).Use(beam).Ball(new(0, 1.95f, 1.20f), 0.15f, 3)
            .Use(trim).Rod(new(0, 1.95f, 0.98f), new(0, 1.95f, 1.12f), 0.17f, sides: 14);
        if (star > 2)
            m.Use(beam).Box(new(-0.37f, 1.95f, 0), new(0.04f, 0.10f, 0.70f), 0.02f).Box(new(0.37f, 1.95f, 0), new(0.04f, 0.10f, 0.70f), 0.02f);
        m.On(Extra);
        for (var i = 0; i < 2 + star; i++)
        {
            using (m.Place(LaserBlades, roll: i * 360f / (2 + star)))
                m.Use(trim).Box(new(0, 0.30f, 0), new(0.13f, 0.40f, 0.06f), 0.02f, 0.6f, turn: new(0, 28, 0));
        }
    }
}
