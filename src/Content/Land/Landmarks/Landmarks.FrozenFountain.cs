using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    /// <summary>Its water stopped in mid-air.</summary>
    public static readonly Template<Node> FrozenFountain = Landmark.Of("FrozenFountain", new(3.4f, 2, 3.4f), ShapeFrozenFountain);

    private static void ShapeFrozenFountain(MeshBuilder m)
    {
        Paint stone = 0xB4BACB, snow = 0xF6FAFF, ice = ((Paint)0x9EDCF5).Shiny(0.9f);
        m.Use(stone).Lathe(Vector3.Zero, [(1.95f, 0), (1.85f, 0.5f), (1.55f, 0.5f), (1.50f, 0.2f)], 20, 0.07f)
            .Use(ice).Drum(new Vector3(0, 0.22f, 0), 1.55f, 0.12f, sides: 20)
            .Use(stone).Lathe(new Vector3(0, 0.2f, 0),
            [(0.42f, 0), (0.22f, 0.3f), (0.20f, 0.9f), (0.34f, 1.05f), (1.0f, 1.25f), (1.02f, 1.36f), (0.88f, 1.36f), (0.3f, 1.2f)], 18, 0.04f)
            .Lathe(new Vector3(0, 1.4f, 0), [(0.16f, 0), (0.12f, 0.5f), (0.2f, 0.62f), (0.52f, 0.75f), (0.52f, 0.83f), (0.42f, 0.83f), (0.1f, 0.72f)], 16,
            0.03f).Use(Gold).Ball(new Vector3(0, 2.42f, 0), 0.17f)
            .Covered(snow, 0.85f);
        for (var i = 0; i < 18; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 18);
            var length = 0.35f + i * 5 % 7 * 0.09f;
            m.Use(ice).Lathe(new Vector3(cosine * 0.98f, 1.48f - length, sine * 0.98f), [(0, 0), (0.075f, length)], 6, 0);
            if (i % 2 == 0)
                m.Lathe(new Vector3(cosine * 0.49f, 2.14f - length * 0.7f, sine * 0.49f), [(0, 0), (0.06f, length * 0.7f)], 6, 0);
        }
        for (var jet = 0; jet < 6; jet++)
        {
            var (sine, cosine) = MathF.SinCos(jet * MathF.Tau / 6 + 0.3f);
            var path = new Vector3[6];
            for (var i = 0; i < path.Length; i++)
            {
                var share = i / 5f;
                path[i] = new Vector3(cosine * share * 1.35f, 2.35f + 1.7f * share - 3.7f * share * share, sine * share * 1.35f);
            }
            m.Use(ice.Light(0.15f)).Tube(path, 0.075f, 7, 1.5f);
        }
        m.Shade(strength: 0.6f, fine: 0.7f);
    }
}
