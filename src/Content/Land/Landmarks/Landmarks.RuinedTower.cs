namespace Content;

public static partial class Landmarks
{
    /// <summary>Half of a watch-tower, its fallen stones, and ivy.</summary>
    public static readonly Template<Node> RuinedTower = Landmark.Of("RuinedTower", new(3, 3.5f, 3), ShapeRuinedTower);

    private static void ShapeRuinedTower(MeshBuilder m)
    {
        const int Stones = 15;
        var random = new Random(8);
        for (var row = 0; row < 11; row++)
        {
            for (var i = 0; i < Stones; i++)
            {
                var angle = (i + row % 2 * 0.5f) * MathF.Tau / Stones;
                // The wall ends in a jagged slope, and has a gate.
                var top = 6.6f + 4.2f * MathF.Sin(angle + 2.3f) + random.NextSingle() * 1.4f;
                if (row > top || row < 5 && MathF.Abs(angle - 0.2f) < 0.3f)
                    continue;
                var (sine, cosine) = MathF.SinCos(angle);
                var radius = 1.5f - row * 0.018f;
                Paint stone = random.NextSingle() < 0.25f ? 0x93A36Cu : 0xB4ACA2u;
                m.Use(stone.Dark(random.NextSingle() * 0.16f))
                    .Box(new Vector3(sine * radius, 0.18f + row * 0.35f, cosine * radius), new Vector3(0.64f, 0.37f, 0.46f), 0.07f,
                    turn: new Vector3(0, float.RadiansToDegrees(angle), 0));
            }
        }
        for (var i = 0; i < 13; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.3f + 0.4f);
            var reach = 1.9f + random.NextSingle() * 1.1f;
            m.Use(((Paint)0xA9A197).Dark(random.NextSingle() * 0.15f))
                .Box(new Vector3(sine * reach, 0.12f, cosine * reach), new Vector3(0.5f, 0.34f, 0.4f) * (0.7f + random.NextSingle() * 0.5f), 0.08f,
                turn: new Vector3(random.Next(30), random.Next(90), random.Next(30)));
        }
        m.Gradient = (0.65f, 1.1f);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(2.4f + i * 0.21f);
            m.Use(i % 2 == 0 ? 0x4E9A3Cu : 0x6FB84Au)
                .Ball(new Vector3(sine * 1.66f, 0.3f + i % 4 * 0.62f + i * 0.05f, cosine * 1.66f), new Vector3(0.34f, 0.40f, 0.34f));
        }
        m.Shade(fine: 0.8f);
    }
}
