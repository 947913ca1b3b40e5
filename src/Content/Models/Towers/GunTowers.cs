using static Content.Paints;
using static Content.TowerFigures;

namespace Content;

/// <summary>Towers that fire straight ahead.</summary>
internal static class GunTowers
{
    public static readonly Vector3 MachineGunAt = new(0, 1.72f, 0.15f), FlameThrowerAt = new(0, 1.68f, 0.20f), PillBoxAt = new(0, 0.92f, 0.55f);

    /// <summary>Where the gunner of the machine gun has his feet.</summary>
    public static readonly Vector3 GunnerAt = new(0, 1.28f, -0.62f);

    public static void MachineGun(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.26f, 0), 0.46f, 0.16f, sides: 18).Use(Iron).Drum(new(0, 1.40f, 0.10f), 0.16f, 0.22f, 0.12f, 12);
        // The shield leaves the gunner's head free.
        m.Use(Blue.Shiny(0.4f)).Box(new(0, 1.86f, 0.46f), new(1.14f, 0.72f, 0.13f), 0.06f, smooth: 2, turn: new(-10, 0, 0));
        foreach (var side in Both.Sides)
        {
            m.Box(new(side * 0.66f, 1.82f, 0.32f), new(0.40f, 0.62f, 0.12f), 0.05f, smooth: 2, turn: new(-10, side * 38, 0))
                .Use(trim).Box(new(side * 0.40f, 2.16f, 0.42f), new(0.30f, 0.08f, 0.17f), 0.03f).Use(Blue.Shiny(0.4f));
        }
        m.Use(star > 2 ? Gold : White).Slab(new(-0.34f, 1.90f, 0.55f), MeshBuilder.Star(0.16f), 0.05f, 0.015f, new(-10, 0, 0));
        m.On(TowerFigures.Gun).Use(Iron).Box(new(0, 1.72f, 0.02f), new(0.34f, 0.30f, 0.62f), 0.08f, smooth: 2)
            .Use(IronDark).Rod(new(-0.13f, 1.74f, -0.26f), new(-0.13f, 1.93f, -0.32f), 0.035f).Rod(new(0.13f, 1.74f, -0.26f), new(0.13f, 1.93f, -0.32f), 0.035f)
            .Use(Olive).Box(new(-0.32f, 1.62f, 0.05f), new(0.26f, 0.32f, 0.40f), 0.05f)
            .Use(Gold).Tube([new(-0.28f, 1.80f, 0.05f), new(-0.20f, 1.92f, 0.05f), new(-0.08f, 1.86f, 0.05f)], 0.055f, 6);
        m.On(Slide);
        foreach (var x in star == 1 ? (ReadOnlySpan<float>)[0] : star < 4 ? [-0.12f, 0.12f] : [-0.20f, 0, 0.20f])
        {
            m.Use(Iron).Rod(new(x, 1.74f, 0.30f), new(x, 1.74f, 1.28f), 0.085f, sides: 12)
                .Use(IronDark).Rod(new(x, 1.74f, 1.16f), new(x, 1.74f, 1.44f), 0.12f, sides: 12, bevel: 0.03f)
                .Use(trim).Rod(new(x, 1.74f, 0.74f), new(x, 1.74f, 0.84f), 0.108f, sides: 12);
        }
    }

    public static void FlameThrower(MeshBuilder m, int star)
    {
        Pedestal.Build(m, star);
        var trim = Pedestal.Trim(star);
        m.On(Top).Use(BlueDark).Drum(new(0, 1.25f, 0), 0.50f, 0.20f, sides: 18)
            .Use(Blue.Shiny(0.4f)).Box(new(0, 1.66f, 0.02f), new(0.70f, 0.54f, 0.90f), 0.17f, 0.86f, 3);
        foreach (var side in Both.Sides)
        {
            m.Use(Orange.Shiny(0.5f))
                .Lathe(new(side * 0.34f, 1.42f, -0.58f), [(0, 0), (0.20f, 0.03f), (0.26f, 0.14f), (0.26f, 0.72f), (0.20f, 0.84f), (0, 0.88f)], 16, 0.05f)
                .Use(Steel).Drum(new(side * 0.34f, 2.28f, -0.58f), 0.07f, 0.10f)
                .Use(star > 2 ? Gold : White).Drum(new(side * 0.34f, 1.78f, -0.58f), 0.268f, 0.12f, sides: 16, bevel: 0.01f);
        }
        m.Use(IronDark).Tube([new(0.34f, 2.34f, -0.58f), new(0.30f, 2.44f, -0.30f), new(0.10f, 2.20f, 0.10f), new(0, 1.86f, 0.26f)], 0.055f);
        if (star == 4)
            m.Use(Fire).Ball(new(0, 1.98f, -0.05f), new Vector3(0.15f, 0.10f, 0.15f));
        m.On(Slide).Use(Iron).Rod(new(0, 1.68f, 0.36f), new(0, 1.68f, 1.12f), 0.14f, sides: 14)
            .Use(trim).Rod(new(0, 1.68f, 1.02f), new(0, 1.68f, 1.40f), 0.14f, 0.27f, 16, 0.03f)
            .Use(Fire).Ball(new(0, 1.68f, 1.40f), new Vector3(0.17f, 0.17f, 0.05f)).Use(Copper).Rod(new(0, 1.52f, 0.40f), new(0, 1.52f, 0.92f), 0.05f);
    }

    /// <summary>A low bunker with a slit; the gun turns inside it.</summary>
    public static void PillBox(MeshBuilder m, int star)
    {
        var trim = Pedestal.Trim(star);
        var stone = star == 1 ? Sandbag.Dark(0.05f) : star == 4 ? BlueDark.Mix(Blue, 0.35f).Shiny(0.35f) : Concrete;
        m.Use(stone).Lathe(Vector3.Zero, [(0, 0), (1.30f, 0), (1.22f, 0.62f), (1.16f, 0.70f), (0, 0.70f)], 10, 0.06f)
            .Lathe(new(0, 1.10f, 0), [(0, 0), (1.20f, 0), (1.26f, 0.06f), (1.20f, 0.22f), (0.86f, 0.48f), (0.40f, 0.62f), (0, 0.66f)], 20, 0.05f)
            .Use(Black).Drum(new(0, 0.66f, 0), 1.02f, 0.50f, sides: 14);
        for (var i = 0; i < 5; i++)
        {
            using (m.Place(Vector3.Zero, 72 + i * 54))
                m.Use(stone.Dark(0.08f)).Box(new(0, 0.88f, 1.02f), new(0.72f, 0.52f, 0.26f), 0.06f);
        }
        if (star == 1)
            Pedestal.Sandbags(m, 1.34f, 8, 40, 320);
        else
        {
            m.Use(trim).Lathe(new(0, 1.10f, 0), [(1.18f, 0), (1.29f, 0.02f), (1.29f, 0.11f), (1.18f, 0.13f)], 20, 0.01f)
                .Lathe(new(0, 0.06f, 0), [(1.28f, 0), (1.34f, 0.02f), (1.34f, 0.12f), (1.26f, 0.14f)], 10, 0.01f);
        }
        m.Use(star == 1 ? WoodDark : star == 4 ? White : Blue.Shiny(0.4f))
            .Lathe(new(0, 1.56f, 0), [(0.62f, 0), (0.62f, 0.10f), (0.34f, 0.22f), (0, 0.26f)], 20, 0.04f)
            .Use(star > 2 ? Gold : White).Slab(new(0, 1.85f, 0), MeshBuilder.Star(0.26f), 0.07f, 0.02f, new(-90, 0, 0));
        if (star > 2)
            for (var i = 0; i < 6; i++)
                using (m.Place(Vector3.Zero, i * 60 + 30))
                    m.Use(star == 4 ? Spark : Gold).Lathe(new(0, 1.34f, 1.00f), [(0.13f, 0), (0.10f, 0.11f), (0, 0.34f)], 8, 0.01f, new(40, 0, 0));
        m.On(Slide);
        foreach (var x in star < 3 ? (ReadOnlySpan<float>)[0] : [-0.17f, 0.17f])
        {
            m.Use(Iron).Rod(new(x, 0.92f, 0.30f), new(x, 0.92f, 1.48f), 0.11f, sides: 12)
                .Use(IronDark).Rod(new(x, 0.92f, 1.36f), new(x, 0.92f, 1.66f), 0.155f, sides: 12, bevel: 0.04f)
                .Use(trim).Rod(new(x, 0.92f, 1.20f), new(x, 0.92f, 1.29f), 0.135f, sides: 12);
        }
    }
}
