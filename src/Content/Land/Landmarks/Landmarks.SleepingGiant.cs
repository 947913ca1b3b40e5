namespace Content;

public static partial class Landmarks
{
    private static readonly Paint giantStone = 0x9A9AA2, giantMoss = 0x8E9A3A;

    private static readonly Model giantHead = new("Landmarks/GiantHead", ShapeGiantHead);

    private static void ShapeGiantHead(MeshBuilder m)
    {
        m.Gradient = (0.74f, 1.08f);
        m.Use(giantStone).Box(Vector3.Zero, new Vector3(2.9f, 2.2f, 2.7f), 0.85f, 0.9f, 4)
            .Use(giantStone.Light(0.06f)).Box(new Vector3(0, 0.98f, 0.5f), new Vector3(0.62f, 0.55f, 0.95f), 0.24f, 0.75f, 3)
            .Use(giantStone.Dark(0.08f)).Box(new Vector3(0, 0.98f, -0.28f), new Vector3(2.2f, 0.34f, 0.42f), 0.16f, 1, 2)
            .Use(giantStone.Dark(0.42f)).Tube([new Vector3(-0.55f, 0.98f, 1.06f), new Vector3(0, 0.99f, 1.2f), new Vector3(0.55f, 0.98f, 1.06f)], 0.07f, 6);
        foreach (var side in Both.Sides)
        {
            m.Use(giantStone.Light(0.08f)).Ball(new Vector3(side * 0.7f, 0.92f, 0.16f), new Vector3(0.42f, 0.26f, 0.3f), 3)
                .Use(giantStone.Dark(0.45f))
                .Tube([new Vector3(side * 0.34f, 1.12f, 0.28f), new Vector3(side * 0.7f, 1.17f, 0.36f), new Vector3(side * 1.04f, 1.08f, 0.26f)], 0.05f, 6)
                .Use(giantStone.Dark(0.05f)).Ball(new Vector3(side * 1.5f, 0.1f, 0.15f), new Vector3(0.3f, 0.5f, 0.45f), 3);
        }
        for (var i = 0; i < 12; i++)
        {
            var share = i / 11f - 0.5f;
            m.Use(i % 3 == 0 ? giantMoss.Light(0.14f) : giantMoss)
                .Ball(new Vector3(share * 2.7f, 0.72f - share * share * 2.2f, -1.06f + i % 2 * 0.2f), new Vector3(0.4f, 0.36f, 0.42f));
        }
        m.Shade(onGround: false, fine: 0.8f);
    }

    /// <summary>He lies on his back under the leaves and breathes. Nobody has ever seen him awake.</summary>
    public static readonly Template<Node> SleepingGiant = Landmark.Of("SleepingGiant", new(3.4f, 1.8f, 3), ShapeSleepingGiant,
        static () => [Landmark.Part(giantHead, new Vector3(0, 0.72f, 0),
            new Moving { Bobs = new Vector3(0, 0.05f, 0), Rocks = new Vector3(1.2f, 0, 0), Beat = 5 })]);

    private static void ShapeSleepingGiant(MeshBuilder m)
    {
        m.Gradient = (0.72f, 1.08f);
        m.Use(0xA8863C).Ball(new Vector3(0, -0.35f, 0.2f), new Vector3(2.5f, 0.85f, 2.3f), 3);
        using (m.Place(new Vector3(2.2f, 0.35f, 1.2f), -24, 0, -6))
        {
            m.Use(giantStone).Box(Vector3.Zero, new Vector3(0.95f, 0.6f, 0.95f), 0.24f, 0.95f, 2);
            for (var finger = 0; finger < 4; finger++)
            {
                m.Use(finger % 2 == 0 ? giantStone : giantStone.Light(0.06f))
                    .Box(new Vector3(-0.36f + finger * 0.24f, 0, 0.72f), new Vector3(0.22f, 0.34f, 0.7f), 0.1f, 0.95f, 2, new Vector3(14, 0, 0));
            }
        }
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            m.Use(i % 3 == 0 ? 0xE0592Au : i % 3 == 1 ? 0xF3A32Eu : 0xC8742Au)
                .Ball(new Vector3(sine * 2, 0.12f, 0.2f + cosine * 1.8f), new Vector3(0.42f, 0.16f, 0.36f), 1);
        }
        m.Shade(fine: 0.8f);
    }
}
