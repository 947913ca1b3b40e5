using static Content.Paints;

namespace Content;

/// <summary>Foil packs that are torn open at the top. Light shines out of them.</summary>
public static class PackFigures
{
    public const int Bag = 0, Strip = 1, Front = 2, Back = 3, Light = 4;

    private const float Wide = 0.92f, High = 1.2f, Deep = 0.2f, TearAt = 0.96f, CrimpHigh = 0.13f;

    /// <summary>Its foot, three merlons, and the crown that they stand on.</summary>
    private static readonly Vector2[][] tower =
    [
        [new(-0.17f, -0.2f), new(0.17f, -0.2f), new(0.13f, 0.05f), new(-0.13f, 0.05f)],
        Block(-0.19f, -0.1f, 0.08f, 0.21f), Block(-0.045f, 0.045f, 0.08f, 0.21f), Block(0.1f, 0.19f, 0.08f, 0.21f), Block(-0.19f, 0.19f, 0.02f, 0.13f),
    ];

    public static readonly Figure
        Squad = Make("Packs/Squad", 0x2F86E8, 0xFFF6E2, [MeshBuilder.Star(0.24f)]),
        EliteSquad = Make("Packs/EliteSquad", 0x8E45E0, 0xFFC83A, [MeshBuilder.Star(0.24f)]),
        Tower = Make("Packs/Tower", 0xF07A2C, 0xFFF6E2, tower),
        EliteTower = Make("Packs/EliteTower", 0x8E45E0, 0xFFC83A, tower);

    private static Figure Make(string name, Paint foil, Paint emblem, Vector2[][] sign) => new(
        name, Rig.Of(new Vector3(-Wide / 2, TearAt, 0), new Vector3(0, TearAt - 0.16f, Deep / 2), new Vector3(0, TearAt - 0.16f, -Deep / 2), Vector3.Zero),
        new Model(name, m => Build(m, foil, emblem, sign)) { Bones = 5 })
    {
        Moves = PackageMoves.Of(new Clip("Tear", 0.9f, Tear), new Clip("Wait", 2.4f, Wait) { Loops = true }),
    };

    /// <summary>Shakes, then the strip tears off from one side to the other and flies away. The mouth opens.</summary>
    private static void Tear(float phase, ref Pose pose)
    {
        var shake = Beat.Arc(phase, 0, 0.5f);
        var tear = Beat.Ramp(phase, 0.3f, 0.68f);
        var fly = Beat.Ramp(phase, 0.62f, 1);
        var open = Beat.Ramp(phase, 0.6f, 0.78f);
        pose[Bag].Turn = Beat.Lean(0, 0, 5 * shake * Beat.Wave(phase * 9));
        pose[Bag].At = new Vector3(0, 0.07f * Beat.Arc(phase, 0.6f, 0.9f), 0);
        pose[Strip].Turn = Beat.Lean(-30 * tear, 25 * tear, 75 * tear + 160 * fly);
        pose[Strip].At = new Vector3(-0.3f * fly, 0.5f * fly - 2.4f * fly * fly, 0.7f * fly);
        var flutter = 6 * Beat.Knock(phase, 0.7f, 8) * Beat.Wave(phase * 12);
        pose[Front].Turn = Beat.Lean(34 * open + flutter);
        pose[Back].Turn = Beat.Lean(-24 * open - flutter);
        pose[Light].At = new Vector3(0, 0.2f * open, 0);
    }

    /// <summary>Something in it wants to get out.</summary>
    private static void Wait(float phase, ref Pose pose)
    {
        var knock = Beat.Knock(phase, 0.7f, 9);
        pose[Bag].Turn = Beat.Lean(0, 0, 4 * knock * Beat.Wave(phase * 9));
    }

    private static void Build(MeshBuilder m, Paint foil, Paint emblem, Vector2[][] sign)
    {
        var lip = TearAt - 0.16f;
        foil = foil.Shiny(0.75f).Lit(0.12f);
        m.Gradient = (0.8f, 1.1f);
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            m.On(Bag).Use(foil).Cloth(18, 16, (u, v) => Skin(u, v * lip, side));
            m.On(side > 0 ? Front : Back).Cloth(18, 4, (u, v) => Skin(u, lip + v * (TearAt - lip), side));
            m.On(Strip).Cloth(18, 4, (u, v) => Skin(u, TearAt + v * (High - CrimpHigh - TearAt), side));
        }
        m.On(Bag).Use(foil.Dark(0.18f)).Cloth(60, 1, static (u, v) => Crimp(u, (v - 0.5f) * CrimpHigh));
        m.On(Strip).Cloth(60, 1, static (u, v) => Crimp(u, High - CrimpHigh * 1.5f + v * CrimpHigh + CrimpHigh * 0.5f));
        m.On(Light).Use(((Paint)0xFFF2B0).Lit(1)).Ball(new(0, lip - 0.1f, 0), new Vector3(Wide * 0.42f, 0.12f, Deep * 0.7f));
        m.Shade();
        m.On(Bag).Use(emblem.Dark(0.35f)).Slab(new(0, 0.5f, Deep - 0.03f), MeshBuilder.Disc(0.32f, 28), 0.1f, 0.02f)
            .Use(foil.Light(0.25f)).Slab(new(0, 0.5f, Deep - 0.01f), MeshBuilder.Disc(0.285f, 28), 0.1f, 0.02f)
            .Use(emblem.Shiny(0.5f));
        for (var part = 0; part < sign.Length; part++)
            m.Slab(new(0, 0.5f, Deep + 0.04f + part * 0.003f), sign[part], 0.08f, 0.02f); // none flickers in another
    }

    private static Vector2[] Block(float left, float right, float low, float high) => [new(left, low), new(right, low), new(right, high), new(left, high)];

    /// <summary>A cushion with creases that run out from its seams.</summary>
    private static Vector3 Skin(float u, float y, int side)
    {
        var (across, up) = (2 * u - 1, 2 * y / (High - CrimpHigh) - 1);
        var bulge = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(across), 3.4f))) * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(up), 5)));
        var crease = 0.012f * MathF.Sin(across * 17) * MathF.Pow(MathF.Abs(up), 3);
        return new Vector3(across * Wide / 2 * (1 - 0.05f * (1 - up * up)), y, side * (Deep * bulge + crease * MathF.Min(1, bulge * 4)));
    }

    private static Vector3 Crimp(float u, float y) => new((u - 0.5f) * Wide, y, 0.008f * MathF.Sin(u * 30 * MathF.Tau));
}
