using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    /// <summary>He guards his cabbages.</summary>
    public static readonly Template<Node> Scarecrow = Landmark.Of("Scarecrow", new(0.6f, 2.2f, 0.6f), ShapeScarecrow);

    private static void ShapeScarecrow(MeshBuilder m)
    {
        m.Use(WoodDark).Rod(Vector3.Zero, new Vector3(0, 2.3f, 0), 0.08f).Rod(new Vector3(-1.05f, 1.72f, 0), new Vector3(1.05f, 1.72f, 0), 0.07f)
            .Use(Blue).Box(new Vector3(0, 1.38f, 0), new Vector3(0.72f, 0.95f, 0.42f), 0.14f, 0.85f, 2)
            .Use(Red).Box(new Vector3(0.1f, 1.25f, 0.22f), new Vector3(0.22f, 0.22f, 0.04f), 0.02f)
            .Use(Sandbag).Ball(new Vector3(0, 2.22f, 0), new Vector3(0.36f, 0.38f, 0.35f), 3)
            .Use(Black).Box(new Vector3(-0.13f, 2.27f, 0.33f), new Vector3(0.08f, 0.1f, 0.05f), 0.02f)
            .Box(new Vector3(0.13f, 2.27f, 0.33f), new Vector3(0.08f, 0.1f, 0.05f), 0.02f)
            .Box(new Vector3(0, 2.08f, 0.34f), new Vector3(0.26f, 0.04f, 0.05f), 0.01f)
            .Use(Wood).Lathe(new Vector3(0, 2.42f, 0), [(0.62f, 0), (0.60f, 0.06f), (0.34f, 0.10f), (0.26f, 0.38f), (0, 0.46f)], 14, 0.03f)
            .Use(Red).Drum(new Vector3(0, 2.52f, 0), 0.335f, 0.09f, sides: 14);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue.Dark(0.1f)).Rod(new Vector3(side * 0.3f, 1.72f, 0), new Vector3(side * 0.88f, 1.66f, 0), 0.16f, 0.19f, 9)
                .Use(0xE8BE4A).Lathe(new Vector3(side * 0.9f, 1.66f, 0), [(0.08f, 0), (0.2f, 0.3f), (0, 0.26f)], 7, 0, new Vector3(0, 0, -side * 100));
        }
        for (var row = -2; row <= 2; row++)
        {
            m.Use(0x8A5F3E).Box(new Vector3(0, 0.02f, row * 0.95f), new Vector3(5.6f, 0.24f, 0.62f), 0.11f, 0.9f);
            for (var i = 0; i < 7; i++)
            {
                if (row == 0 && i == 3)
                    continue;
                var at = new Vector3(-2.4f + i * 0.8f, 0.24f, row * 0.95f);
                m.Use((i + row & 1) == 0 ? 0x7CC45Au : 0x95D26Au).Ball(at, new Vector3(0.27f, 0.21f, 0.27f))
                    .Use(0xC6E88E).Ball(at + new Vector3(0, 0.10f, 0), new Vector3(0.16f, 0.14f, 0.16f));
            }
        }
        m.Shade(fine: 0.9f);
    }
}
