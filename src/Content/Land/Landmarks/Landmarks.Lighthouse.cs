using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Model beam = new("Landmarks/LighthouseLamp", ShapeBeam)
    { CastsShadow = false };

    private static void ShapeBeam(MeshBuilder m) => m.Use(Iron).Box(new Vector3(0, 0, -0.2f), new Vector3(0.5f, 0.5f, 0.1f), 0.04f)
        .Use(new Paint(Vector3.One, 0, 1)).Drum(new Vector3(0, 0, -0.1f), 0.22f, 0.2f, turn: new Vector3(90, 0, 0));

    public static readonly Template<Node> Lighthouse = Landmark.Of("Lighthouse", new(2.6f, 6, 2.6f), ShapeLighthouse,
        static () => [Landmark.Part(beam, new Vector3(0, 5.22f, 0), new Moving { Turns = new Vector3(0, 70, 0) })]);

    private static void ShapeLighthouse(MeshBuilder m)
    {
        m.Use(0x9C948C).Rock(new Vector3(0, 0, 0), new Vector3(2.3f, 0.75f, 2.1f), 5, 10, 5);
        for (var band = 0; band < 5; band++)
        {
            var (low, high) = (1.12f - band * 0.09f, 1.03f - band * 0.09f);
            m.Use(band % 2 == 0 ? White : Red).Lathe(new Vector3(0, 0.5f + band * 0.85f, 0), [(low, 0), (high, 0.85f)], 18, 0);
        }
        m.Use(Iron).Drum(new Vector3(0, 4.72f, 0), 0.92f, 0.14f, 0.98f, 18)
            .Use(Gold.Light(0.4f).Lit(1)).Drum(new Vector3(0, 4.86f, 0), 0.46f, 0.72f, sides: 12);
        for (var i = 0; i < 8; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 8);
            m.Use(Iron).Rod(new Vector3(sine * 0.54f, 4.86f, cosine * 0.54f), new Vector3(sine * 0.54f, 5.6f, cosine * 0.54f), 0.035f, sides: 5)
                .Use(White).Rod(new Vector3(sine * 0.9f, 4.84f, cosine * 0.9f), new Vector3(sine * 0.9f, 5.18f, cosine * 0.9f), 0.025f, sides: 5);
        }
        m.Use(White).Lathe(new Vector3(0, 5.16f, 0), [(0.88f, 0), (0.92f, 0), (0.92f, 0.05f), (0.88f, 0.05f), (0.88f, 0)], 18, 0)
            .Use(Red).Lathe(new Vector3(0, 5.56f, 0), [(0.74f, 0), (0.74f, 0.08f), (0.34f, 0.48f), (0, 0.62f)], 14)
            .Use(Gold).Ball(new Vector3(0, 6.24f, 0), 0.10f)
            .Use(WoodDark).Box(new Vector3(0, 0.98f, 1.06f), new Vector3(0.6f, 1.0f, 0.2f), 0.08f)
            .Use(Blue).Box(new Vector3(0, 0.95f, 1.12f), new Vector3(0.44f, 0.86f, 0.16f), 0.06f)
            .Use(0x9CD4EA).Box(new Vector3(0, 2.5f, 0.95f), new Vector3(0.28f, 0.42f, 0.12f), 0.05f)
            .Box(new Vector3(0, 3.7f, 0.83f), new Vector3(0.26f, 0.38f, 0.12f), 0.05f).Shade(fine: 0.7f);
    }
}
