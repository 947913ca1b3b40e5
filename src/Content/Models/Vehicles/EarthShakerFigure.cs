using static Content.Paints;

namespace Content;

/// <summary>A machine on treads that pounds the ground with a great ram.</summary>
public static class EarthShakerFigure
{
    public const int Hull = 0, Ram = 1;

    private const float Plate = 0.26f;

    public static readonly Figure Figure = new("Enemies/EarthShaker", Rig.Of(new Vector3(0, 1.6f, 0)), new Model("Enemies/EarthShaker", Build) { Bones = 2 })
    {
        Tread = Plate,
        Moves = Rig.Always(new Clip("Pound", 0.5f, static (float phase, ref Pose pose) =>
        {
            // Up slowly, down at once.
            var up = phase < 0.75f ? Beat.Ramp(phase, 0, 0.75f) : 1 - MathF.Pow((phase - 0.75f) / 0.25f, 2);
            pose[Ram].At = new Vector3(0, 0.55f * up, 0);
            pose[Hull].At = new Vector3(0, 0.04f * Beat.Arc(phase, 0, 0.2f), 0);
        }) { Loops = true }, lean: -2),
    };

    private static void Build(MeshBuilder m)
    {
        var red = Red.Shiny(0.4f);
        foreach (var side in Both.Sides)
        {
            Wheels.Tread(m.On(Hull), side * 1.10f, 3.00f, 0.84f, 0.56f, Plate, Gold);
            m.Use(red).Box(new(side * 1.10f, 1.00f, 0), new Vector3(0.70f, 0.16f, 2.70f), 0.06f, smooth: 2)
                .Use(IronDark).Rod(new(side * 0.95f, 1.05f, -1.10f), new(side * 1.05f, 1.90f, -1.30f), 0.12f, 0.14f, 12);
            m.Use(RedDark).Box(new(side * 0.66f, 2.80f, 0), new Vector3(0.20f, 0.18f, 1.50f), 0.06f, smooth: 2)
                .Box(new(0, 2.80f, side * 0.62f), new Vector3(1.50f, 0.18f, 0.20f), 0.06f, smooth: 2);
            foreach (var z in (ReadOnlySpan<float>)[-0.62f, 0.62f])
                m.Use(Steel).Rod(new(side * 0.66f, 0.95f, z), new(side * 0.66f, 2.90f, z), 0.10f, sides: 12).Use(Gold).Ball(new(side * 0.66f, 2.95f, z), 0.15f);
        }
        m.Use(red).Box(new(0, 0.88f, 1.12f), new Vector3(1.70f, 0.56f, 0.60f), 0.16f, smooth: 3)
            .Box(new(0, 0.88f, -1.12f), new Vector3(1.70f, 0.60f, 0.60f), 0.16f, smooth: 3)
            .Use(Fire).Box(new(-0.40f, 0.96f, 1.43f), new Vector3(0.34f, 0.14f, 0.06f), 0.04f, turn: new(0, 0, -16))
            .Box(new(0.40f, 0.96f, 1.43f), new Vector3(0.34f, 0.14f, 0.06f), 0.04f, turn: new(0, 0, 16));
        for (var i = 0; i < 7; i++)
            m.Use(i % 2 == 0 ? Gold : Black).Box(new(-0.66f + i * 0.22f, 0.70f, 1.43f), new Vector3(0.21f, 0.14f, 0.06f), 0.02f);
        m.On(Ram).Use(Iron).Drum(new(0, 0.10f, 0), 0.60f, 0.34f, 0.56f, 18, 0.06f)
            .Use(Gold).Lathe(new(0, 0.42f, 0), [(0.54f, 0), (0.61f, 0.03f), (0.61f, 0.13f), (0.54f, 0.16f)], 18, 0.02f)
            .Use(red).Drum(new(0, 0.56f, 0), 0.50f, 1.30f, 0.46f, 18, 0.06f).Use(RedDark).Drum(new(0, 1.84f, 0), 0.52f, 0.22f, sides: 18)
            .Use(Gold).Slab(new(0, 2.08f, 0), MeshBuilder.Star(0.36f), 0.08f, 0.02f, new(-90, 0, 0));
        for (var i = 0; i < 6; i++)
        {
            using (m.Place(Vector3.Zero, i * 60))
                m.Use(Steel).Lathe(new(0, 0.14f, 0.46f), [(0.09f, 0), (0, 0.16f)], 6, 0.01f, new(180, 0, 0));
        }
        m.Shade(fine: 0.5f);
    }
}
