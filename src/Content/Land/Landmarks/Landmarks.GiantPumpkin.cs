using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    /// <summary>The pride of the village, on its own wagon.</summary>
    public static readonly Template<Node> GiantPumpkin = Landmark.Of("GiantPumpkin", new(3, 3, 3), ShapeGiantPumpkin);

    private static void ShapeGiantPumpkin(MeshBuilder m)
    {
        m.Use(Wood).Box(new Vector3(0, 0.55f, 0), new Vector3(2.9f, 0.22f, 2.9f), 0.06f);
        foreach (var x in (ReadOnlySpan<float>)[-1.5f, 1.5f])
        {
            foreach (var z in (ReadOnlySpan<float>)[-0.9f, 0.9f])
            {
                m.Use(WoodDark).Drum(new Vector3(x + 0.09f, 0.42f, z), 0.42f, 0.18f, sides: 14, turn: new Vector3(0, 0, 90))
                    .Use(Gold).Drum(new Vector3(x + 0.12f, 0.42f, z), 0.12f, 0.24f, turn: new Vector3(0, 0, 90));
            }
        }
        m.Gradient = (0.74f, 1.1f);
        for (var i = 0; i < 10; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10);
            m.Use(i % 2 == 0 ? 0xF5861Fu : 0xE9741Au).Ball(new Vector3(sine * 0.72f, 1.75f, cosine * 0.72f), new Vector3(0.72f, 1.18f, 0.72f), 3);
        }
        m.Use(0x5E8F36).Tube([new Vector3(0, 2.7f, 0), new Vector3(0.03f, 3.05f, 0), new Vector3(0.25f, 3.3f, 0.1f)], 0.17f, 8, 0.7f)
            .Tube([new Vector3(0.1f, 2.85f, 0.2f), new Vector3(0.8f, 3.0f, 0.8f), new Vector3(1.3f, 2.3f, 1.2f), new Vector3(1.6f, 0.8f, 1.5f)], 0.05f, 6, 0.6f)
            .Use(0x6FB84A).Ball(new Vector3(0.75f, 2.95f, 0.75f), new Vector3(0.42f, 0.06f, 0.34f))
            .Ball(new Vector3(1.35f, 2.15f, 1.3f), new Vector3(0.3f, 0.28f, 0.08f)).Use(Gold).Slab(new Vector3(0, 1.75f, 1.45f), MeshBuilder.Star(0.42f), 0.1f)
            .Use(Red).Drum(new Vector3(0, 1.75f, 1.38f), 0.52f, 0.08f, sides: 18, turn: new Vector3(90, 0, 0)).Shade(fine: 0.8f);
    }
}
