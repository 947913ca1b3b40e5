using static Content.Paints;

namespace Content;

/// <summary>Open cars with a gun behind the seats. Who sits in them is a figure of his own.</summary>
public static class CarFigures
{
    public const int Body = 0, FrontLeft = 1, FrontRight = 2, RearAxle = 3, Gun = 4;

    private const float Radius = 0.37f;

    /// <summary>Where the driver, his mate and the gunner have their feet.</summary>
    public static readonly Vector3 Driver = new(-0.28f, 0.34f, -0.10f), Mate = new(0.28f, 0.34f, -0.10f), Gunner = new(0, 0.72f, -0.95f);

    private static readonly Vector3 frontLeft = new(-0.64f, Radius, 0.86f), frontRight = new(0.64f, Radius, 0.86f), rear = new(0, Radius, -0.84f),
        gun = new(0, 1.50f, -0.45f);

    public static readonly Figure Enemy = Make("Enemies/Car", Red, RedDark, Gold);
    public static readonly Figure Ours = Make("Vehicles/Car", Blue, BlueDark, White);

    private static Figure Make(string name, Paint paint, Paint dark, Paint trim) =>
        new(name, Rig.Of(frontLeft, frontRight, rear, gun), new Model(name, m => Build(m, paint, dark, trim)) { Bones = 5 })
        {
            Moves = Rig.Always(Rig.Roll(Radius, FrontLeft, FrontRight, RearAxle), lean: -1.5f), Muzzle = gun + new Vector3(0, 0.09f, 1.02f),
        };

    private static void Build(MeshBuilder m, Paint paint, Paint dark, Paint trim)
    {
        Hull(m.On(Body), paint.Shiny(0.45f), dark, trim);
        Wheels.Tyre(m.On(FrontLeft), frontLeft, Radius, 0.27f, trim);
        Wheels.Tyre(m.On(FrontRight), frontRight, Radius, 0.27f, trim);
        foreach (var side in Both.Sides)
            Wheels.Tyre(m.On(RearAxle), rear + new Vector3(side * 0.64f, 0, 0), Radius, 0.27f, trim);
        m.On(Gun).Use(Iron).Rod(gun - new Vector3(0, 0.6f, 0), gun, 0.07f).Box(gun + new Vector3(0, 0.08f, 0.05f), new(0.20f, 0.20f, 0.48f), 0.05f)
            .Use(IronDark).Rod(gun + new Vector3(0, 0.09f, 0.25f), gun + new Vector3(0, 0.09f, 0.95f), 0.055f)
            .Rod(gun + new Vector3(0, 0.09f, 0.80f), gun + new Vector3(0, 0.09f, 1.0f), 0.085f)
            .Use(paint).Box(gun + new Vector3(0, 0.14f, 0.30f), new(0.62f, 0.40f, 0.07f), 0.03f)
            .Use(trim).Box(gun + new Vector3(0.20f, 0.02f, 0.05f), new(0.16f, 0.20f, 0.26f), 0.03f);
        m.Shade(fine: 0.4f);
    }

    private static void Hull(MeshBuilder m, Paint paint, Paint dark, Paint trim)
    {
        m.Use(paint).Box(new(0, 0.66f, 0), new(1.28f, 0.40f, 2.56f), 0.14f, 0.97f, 2).Box(new(0, 0.90f, 0.84f), new(1.10f, 0.24f, 0.86f), 0.10f, 0.90f, 2)
            .Use(trim).Box(new(0, 1.02f, 0.84f), new(0.20f, 0.05f, 0.80f), 0.02f).Use(IronDark).Box(new(0, 0.85f, -0.30f), new(1.02f, 0.12f, 1.24f), 0.04f)
            .Use(dark).Box(new(0, 0.94f, -0.92f), new(1.16f, 0.26f, 0.66f), 0.06f, smooth: 2)
            .Use(IronDark).Box(new(0, 0.50f, 1.34f), new(1.36f, 0.22f, 0.18f), 0.07f, smooth: 2)
            .Box(new(0, 0.50f, -1.32f), new(1.32f, 0.20f, 0.16f), 0.06f, smooth: 2).Box(new(0, 0.76f, 1.27f), new(0.56f, 0.24f, 0.08f), 0.03f)
            .Use(BlueLight.Dark(0.35f).Shiny(0.9f)).Box(new(0, 1.16f, 0.36f), new(1.02f, 0.34f, 0.05f), 0.02f, turn: new(-20, 0, 0))
            .Use(IronDark).Box(new(0, 1.34f, 0.29f), new(1.14f, 0.06f, 0.08f), 0.02f)
            .Tube([new(-0.54f, 0.90f, -0.62f), new(-0.54f, 1.40f, -0.62f), new(-0.42f, 1.52f, -0.62f), new(0.42f, 1.52f, -0.62f), new(0.54f, 1.40f, -0.62f),
                new(0.54f, 0.90f, -0.62f)], 0.05f).Use(Linen).Rod(new(-0.40f, 1.16f, -1.10f), new(0.40f, 1.16f, -1.10f), 0.12f)
            .Use(Black).Drum(new(0, 0.82f, -1.30f), 0.31f, 0.17f, sides: 16, bevel: 0.05f, turn: new(-90, 0, 0))
            .Use(trim).Drum(new(0, 0.82f, -1.44f), 0.14f, 0.06f, sides: 10, turn: new(-90, 0, 0));
        foreach (var side in Both.Sides)
        {
            m.Use(Leather).Box(new(side * 0.28f, 0.96f, -0.16f), new(0.42f, 0.16f, 0.42f), 0.06f, smooth: 2)
                .Box(new(side * 0.28f, 1.14f, -0.36f), new(0.42f, 0.38f, 0.12f), 0.05f, smooth: 2)
                .Use(Gold.Light().Lit(0.5f)).Ball(new(side * 0.46f, 0.78f, 1.27f), new Vector3(0.13f, 0.13f, 0.07f))
                .Use(Alarm.Lit(0.3f)).Box(new(side * 0.50f, 0.74f, -1.29f), new(0.16f, 0.10f, 0.05f), 0.02f);
            foreach (var z in (ReadOnlySpan<float>)[0.86f, -0.84f])
                m.Use(paint.Dark(0.12f)).Cloth(8, 2, (u, v) =>
                {
                    var (sine, cosine) = MathF.SinCos((u - 0.5f) * 2.6f);
                    return new(side * (0.50f + 0.32f * v), Radius + 0.03f + cosine * 0.45f, z + sine * 0.47f);
                });
        }
        m.Use(IronDark).Lathe(new(-0.28f, 1.04f, 0.14f), [(0.13f, 0), (0.155f, 0.02f), (0.13f, 0.04f)], 12, 0.01f, new(-50, 0, 0));
    }
}
