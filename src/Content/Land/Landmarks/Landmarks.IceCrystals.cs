namespace Content;

public static partial class Landmarks
{
    public static readonly Template<Node> IceCrystals = Landmark.Of("IceCrystals", new(3, 3, 3), ShapeIceCrystals);

    private static void ShapeIceCrystals(MeshBuilder m)
    {
        var random = new Random(21);
        m.Gradient = (0.72f, 1.2f);
        for (var i = 0; i < 17; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var reach = MathF.Sqrt(i / 17f) * 1.9f;
            var height = 4.3f - reach * 1.55f + random.NextSingle() * 0.7f;
            var foot = new Vector3(cosine * reach, -0.1f, sine * reach);
            var tip = foot + new Vector3(cosine * reach * 0.42f, height, sine * reach * 0.42f);
            var width = 0.24f + height * 0.085f;
            m.Use(new Paint(Vector3.Lerp(new Vector3(0.38f, 0.72f, 0.96f), new Vector3(0.78f, 0.93f, 1), random.NextSingle()), 0.9f, 0.12f))
                .Rod(foot, Vector3.Lerp(foot, tip, 0.8f), width * 0.8f, width, 6, 0.02f).Rod(Vector3.Lerp(foot, tip, 0.8f), tip, width, 0.03f, 6, 0.01f);
        }
        m.Use(0xF6FAFF).Ball(new Vector3(0.3f, -0.1f, 0.2f), new Vector3(2.8f, 0.38f, 2.5f), 3).Shade(strength: 0.5f, fine: 0.9f);
    }
}
