using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Model waterWheel = new("Landmarks/WaterWheel", ShapeWaterWheel);

    private static void ShapeWaterWheel(MeshBuilder m)
    {
        foreach (var side in Both.Sides)
        {
            using (m.Place(new Vector3(side * 0.26f, 0, 0), roll: 90))
                m.Use(WoodDark).Lathe(new Vector3(0, -0.04f, 0), [(1.10f, 0), (1.26f, 0), (1.26f, 0.08f), (1.10f, 0.08f), (1.10f, 0)], 20, 0.015f);
        }
        for (var i = 0; i < 10; i++)
        {
            using (m.Place(Vector3.Zero, pitch: i * 36))
            {
                m.Use(Wood).Box(new Vector3(0, 1.18f, 0), new Vector3(0.60f, 0.30f, 0.06f), 0.02f)
                    .Use(WoodDark).Box(new Vector3(0, 0.56f, 0), new Vector3(0.08f, 1.1f, 0.08f), 0.02f);
            }
        }
        m.Use(Iron).Rod(new Vector3(-0.4f, 0, 0), new Vector3(0.4f, 0, 0), 0.15f).Shade(onGround: false, strength: 0.5f);
    }

    /// <summary>Put it on a bank, its wheel (+x) over the water.</summary>
    public static readonly Template<Node> Watermill = Landmark.Of("Watermill", new(3, 3, 3.4f), ShapeWatermill,
        static () => [Landmark.Part(waterWheel, new Vector3(1.95f, 1.0f, 0), new Moving { Turns = new Vector3(-32, 0, 0) })]);

    private static void ShapeWatermill(MeshBuilder m)
    {
        m.Use(0xB9B0A6).Box(new Vector3(0, 0.5f, 0), new Vector3(3.0f, 1.2f, 3.3f), 0.12f, 0.98f);
        House(m, Cream, 0x8C4A36, 1.0f);
        m.Use(WoodDark).Rod(new Vector3(1.3f, 1.0f, 0), new Vector3(2.5f, 1.0f, 0), 0.11f)
            .Rod(new Vector3(1.95f, 0, -2.6f), new Vector3(1.95f, 2.5f, -2.6f), 0.09f)
            .Use(Wood).Box(new Vector3(1.95f, 2.4f, -1.6f), new Vector3(0.7f, 0.10f, 2.6f), 0.03f, turn: new Vector3(4, 0, 0))
            .Box(new Vector3(1.63f, 2.52f, -1.6f), new Vector3(0.08f, 0.22f, 2.6f), 0.03f, turn: new Vector3(4, 0, 0))
            .Box(new Vector3(2.27f, 2.52f, -1.6f), new Vector3(0.08f, 0.22f, 2.6f), 0.03f, turn: new Vector3(4, 0, 0))
            .Use(((Paint)0x8AD4EE).Shiny(0.7f)).Box(new Vector3(1.95f, 2.50f, -1.55f), new Vector3(0.56f, 0.08f, 2.7f), 0.02f, turn: new Vector3(4, 0, 0))
            .Shade(fine: 0.7f);
    }

    /// <summary>A small house with a steep roof, a door towards +z and windows; it stands so many metres up.</summary>
    private static void House(MeshBuilder m, Paint wall, Paint roof, float floor)
    {
        m.Use(wall).Box(new Vector3(0, floor + 0.75f, 0), new Vector3(2.6f, 1.6f, 2.9f), 0.08f, 0.99f)
            .Slab(new Vector3(0, floor + 1.5f, 0), [new(-1.28f, 0), new(1.28f, 0), new(0, 1.35f)], 2.8f, 0.03f);
        foreach (var side in Both.Sides)
        {
            m.Use(WoodDark).Box(new Vector3(side * 1.28f, floor + 0.75f, 1.42f), new Vector3(0.16f, 1.6f, 0.16f), 0.03f)
                .Box(new Vector3(side * 1.28f, floor + 0.75f, -1.42f), new Vector3(0.16f, 1.6f, 0.16f), 0.03f);
            for (var row = 0; row < 5; row++)
            {
                var share = row / 4f;
                m.Use(row % 2 == 0 ? roof : roof.Light(0.08f))
                    .Box(new Vector3(side * float.Lerp(1.42f, 0.16f, share), floor + float.Lerp(1.44f, 2.86f, share), 0), new Vector3(0.52f, 0.11f, 3.5f),
                    0.04f, turn: new Vector3(0, 0, -side * 46));
            }
            m.Use(WoodDark).Box(new Vector3(side * 0.82f, floor + 0.95f, 1.45f), new Vector3(0.5f, 0.52f, 0.10f), 0.04f)
                .Use(Gold.Light(0.3f).Lit(0.35f)).Box(new Vector3(side * 0.82f, floor + 0.95f, 1.49f), new Vector3(0.34f, 0.36f, 0.08f), 0.02f);
        }
        m.Use(roof.Dark(0.2f)).Rod(new Vector3(0, floor + 2.98f, -1.78f), new Vector3(0, floor + 2.98f, 1.78f), 0.10f)
            .Use(WoodDark).Box(new Vector3(0, floor + 0.58f, 1.46f), new Vector3(0.66f, 1.2f, 0.10f), 0.05f)
            .Use(0xA8683A).Box(new Vector3(0, floor + 0.56f, 1.50f), new Vector3(0.50f, 1.08f, 0.08f), 0.04f)
            .Use(Gold).Ball(new Vector3(0.15f, floor + 0.55f, 1.56f), 0.045f, 1)
            .Use(0xA89C90).Box(new Vector3(0.72f, floor + 2.55f, -0.7f), new Vector3(0.42f, 1.0f, 0.42f), 0.05f)
            .Use(0x8C8178).Box(new Vector3(0.72f, floor + 3.05f, -0.7f), new Vector3(0.52f, 0.14f, 0.52f), 0.04f);
    }
}
