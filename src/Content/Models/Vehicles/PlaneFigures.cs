using static Content.Paints;

namespace Content;

/// <summary>Planes of both sides. Their propellers turn by themselves, and they bank into turns.</summary>
public static class PlaneFigures
{
    public const int Body = 0, PropellerR = 1, PropellerL = 2;

    private static readonly Vector3 engine = new(1.55f, -0.02f, 1.30f), nose = new(0, 0, 1.72f);

    /// <summary>Drops bombs for the player.</summary>
    public static readonly Figure Bomber = MakeLarge("Vehicles/BomberPlane", Blue, BlueDark, White);

    /// <summary>Brings the enemy's parachutists.</summary>
    public static readonly Figure Landing = MakeLarge("Enemies/LandingPlane", Red, RedDark, Gold);

    /// <summary>A small triplane that throws fire.</summary>
    public static readonly Figure Fire = new("Enemies/FirePlane", Rig.Of(nose), new Model("Enemies/FirePlane", BuildTriplane) { Bones = 2 })
    {
        Moves = Rig.Always(Rig.Spin(6, Vector3.UnitZ, 1)),
    };

    private static Figure MakeLarge(string name, Paint paint, Paint dark, Paint trim) =>
        new(name, Rig.Of(engine, Human.Left(engine)), new Model(name, m => BuildLarge(m, paint.Shiny(0.45f), dark, trim)) { Bones = 3 })
        {
            Moves = Rig.Always(Rig.Spin(5, Vector3.UnitZ, PropellerR, PropellerL)),
        };

    private static void BuildLarge(MeshBuilder m, Paint paint, Paint dark, Paint trim)
    {
        m.On(Body).Use(paint).Capsule(new(0, 0, -0.20f), new(0, 0.02f, 1.45f), 0.62f, 0.56f, 18).Rod(new(0, 0, -0.20f), new(0, 0.28f, -2.70f), 0.62f, 0.20f, 18)
            .Use(BlueLight.Dark(0.5f).Shiny(0.95f)).Ball(new(0, 0.34f, 1.42f), new Vector3(0.40f, 0.30f, 0.50f), 3)
            .Use(trim).Rod(new(0, 0.13f, -1.35f), new(0, 0.155f, -1.60f), 0.455f, 0.42f, 18)
            .Use(paint).Box(new(0, 0.20f, 0.45f), new Vector3(6.6f, 0.14f, 1.10f), 0.07f, smooth: 2)
            .Box(new(0, 0.36f, -2.50f), new Vector3(2.3f, 0.10f, 0.62f), 0.05f, smooth: 2)
            .Use(dark).Box(new(0, 0.20f, 0.02f), new Vector3(6.4f, 0.15f, 0.20f), 0.05f)
            .Slab(new(0, 0.86f, -2.60f), [new(-0.40f, -0.55f), new(0.42f, -0.55f), new(0.10f, 0.52f), new(-0.36f, 0.52f)], 0.11f, 0.04f, new(0, 90, 0))
            .Use(IronDark).Box(new(0, -0.58f, -0.30f), new Vector3(0.52f, 0.08f, 1.20f), 0.03f);
        foreach (var side in Both.Sides)
        {
            var at = engine with { X = side * engine.X };
            m.On(Body).Use(dark).Capsule(at - new Vector3(0, 0, 0.95f), at - new Vector3(0, 0, 0.20f), 0.20f, 0.25f, 14)
                .Use(trim).Slab(new(side * 2.55f, 0.285f, 0.48f), MeshBuilder.Star(0.36f), 0.03f, 0.01f, new(-90, 0, 0))
                .Box(new(side * 3.18f, 0.20f, 0.45f), new Vector3(0.26f, 0.16f, 1.12f), 0.07f, smooth: 2);
            m.On(side > 0 ? PropellerR : PropellerL).Use(Gold).Lathe(at, [(0.13f, 0), (0.09f, 0.10f), (0, 0.20f)], 10, 0.01f, new(90, 0, 0))
                .Use(IronDark).Box(at + new Vector3(0, 0, 0.06f), new Vector3(0.13f, 1.25f, 0.04f), 0.02f)
                .Box(at + new Vector3(0, 0, 0.06f), new Vector3(1.25f, 0.13f, 0.04f), 0.02f);
        }
        m.Shade(onGround: false, fine: 0.7f);
    }

    private static void BuildTriplane(MeshBuilder m)
    {
        var red = Red.Shiny(0.45f);
        m.On(Body).Use(red).Capsule(new(0, 0, 0.10f), new(0, 0, 1.30f), 0.36f, 0.38f, 16).Rod(new(0, 0, 0.10f), new(0, 0.12f, -1.75f), 0.36f, 0.12f, 14)
            .Use(IronDark).Drum(new(0, 0.30f, 0.10f), 0.22f, 0.08f, sides: 12).Use(Gold).Rod(new(0, 0.05f, -0.80f), new(0, 0.06f, -1.0f), 0.275f, 0.25f, 14)
            .Use(Leather).Ball(new(0, 0.56f, 0.06f), new Vector3(0.17f, 0.16f, 0.17f))
            .Use(Spark.Lit(0.2f)).Box(new(0, 0.58f, 0.20f), new Vector3(0.24f, 0.09f, 0.06f), 0.03f)
            .Use(RedDark)
            .Slab(new(0, 0.42f, -1.68f), [new(-0.26f, -0.30f), new(0.26f, -0.30f), new(0.06f, 0.30f), new(-0.22f, 0.30f)], 0.07f, 0.02f, new(0, 90, 0))
            .Box(new(0, 0.14f, -1.62f), new Vector3(1.15f, 0.06f, 0.36f), 0.03f);
        for (var wing = 0; wing < 3; wing++)
        {
            m.Use(wing == 1 ? Cream : red)
                .Box(new(0, -0.26f + wing * 0.56f, 0.80f + wing * 0.06f), new Vector3(3.2f - wing * 0.1f, 0.08f, 0.62f), 0.04f, smooth: 2);
        }
        foreach (var side in Both.Sides)
        {
            m.Use(Wood).Rod(new(side * 1.20f, -0.26f, 0.85f), new(side * 1.20f, 0.86f, 0.97f), 0.03f, sides: 6)
                .Use(Black).Slab(new(side * 0.95f, 0.91f, 0.92f), MeshBuilder.Star(0.20f), 0.02f, 0.006f, new(-90, 0, 0))
                .Drum(new(side * 0.40f, -0.62f, 0.85f), 0.20f, 0.10f, sides: 12, turn: new(0, 0, -side * 90));
        }
        m.On(1).Use(Gold).Lathe(nose, [(0.12f, 0), (0.08f, 0.08f), (0, 0.17f)], 10, 0.01f, new(90, 0, 0))
            .Use(Wood).Box(nose + new Vector3(0, 0, 0.05f), new Vector3(0.12f, 1.15f, 0.04f), 0.02f);
        m.Shade(onGround: false);
    }
}
