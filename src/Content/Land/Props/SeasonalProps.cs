using static Content.Paints;

namespace Content;

/// <summary>What only lies about in snow or sand.</summary>
public static class SeasonalProps
{
    private static readonly Paint snow = 0xF4F8FF, ice = ((Paint)0xA8DDF4).Shiny(0.8f), bone = 0xF1E6CC;

    public static readonly Template<Node>
        Snowman = Prop.Of("Snowman", new(1, 1.9f, 1), ShapeSnowman).Into(Breaking.Snowballs),
        IceBlocks = Prop.Of("IceBlocks", new(1.6f, 1, 1), ShapeIceBlocks).Into(Breaking.Ice),
        Sled = Prop.Of("Sled", new(0.8f, 0.5f, 1.6f), ShapeSled).Into(Breaking.Planks),
        Ribs = Prop.Of("Ribs", new(1.8f, 1, 2.4f), ShapeRibs),
        Skull = Prop.Of("Skull", new(1.4f, 0.7f, 0.9f), ShapeSkull),
        Pots = Prop.Of("Pots", new(1.3f, 0.8f, 0.8f), ShapePots).Into(Breaking.Shards),
        Pillar = Prop.Of("Pillar", new(1, 2, 1), ShapePillar, Layer.Obstacle),
        FallenPillar = Prop.Of("FallenPillar", new(2.6f, 0.8f, 0.8f), ShapeFallenPillar);

    private static void ShapeSnowman(MeshBuilder m)
    {
        m.Gradient = (0.88f, 1.04f);
        m.Use(snow).Ball(new Vector3(0, 0.48f, 0), new Vector3(0.58f, 0.52f, 0.58f), 3).Ball(new Vector3(0, 1.15f, 0), new Vector3(0.42f, 0.40f, 0.42f), 3)
            .Ball(new Vector3(0, 1.68f, 0), 0.30f, 3)
            .Use(Black).Ball(new Vector3(-0.11f, 1.75f, 0.26f), 0.045f, 1).Ball(new Vector3(0.11f, 1.75f, 0.26f), 0.045f, 1)
            .Ball(new Vector3(0, 1.25f, 0.40f), 0.045f, 1)
            .Ball(new Vector3(0, 1.05f, 0.40f), 0.045f, 1).Use(Orange).Rod(new Vector3(0, 1.66f, 0.26f), new Vector3(0, 1.63f, 0.56f), 0.06f, 0.01f)
            .Use(Red).Lathe(new Vector3(0, 1.40f, 0), [(0.27f, 0), (0.32f, 0.04f), (0.29f, 0.11f)], 14)
            .Box(new Vector3(0.20f, 1.22f, 0.36f), new Vector3(0.13f, 0.36f, 0.06f), 0.03f, turn: new Vector3(8, 0, 8))
            .Use(0x7A4E38).Rod(new Vector3(-0.36f, 1.2f, 0), new Vector3(-0.86f, 1.52f, 0.1f), 0.035f, sides: 5)
            .Rod(new Vector3(0.36f, 1.2f, 0), new Vector3(0.84f, 1.46f, 0.1f), 0.035f, sides: 5)
            .Use(Blue).Drum(new Vector3(0.02f, 1.88f, 0), 0.31f, 0.05f, sides: 14).Drum(new Vector3(0.02f, 1.92f, 0), 0.22f, 0.26f, 0.20f, 14).Shade();
    }

    private static void ShapeIceBlocks(MeshBuilder m)
    {
        m.Gradient = (0.82f, 1.12f);
        foreach (var (x, y, z, turn, size) in (ReadOnlySpan<(float, float, float, float, float)>)[(-0.42f, 0, 0, 8, 0.72f), (0.42f, 0, 0.06f, -12, 0.78f),
            (0, 0.66f, 0, 24, 0.62f)])
        {
            m.Use(ice).Box(new Vector3(x, y + size * 0.42f, z), new Vector3(size, size * 0.84f, size), 0.07f, 0.97f, turn: new Vector3(0, turn, 0))
                .Use(snow).Box(new Vector3(x, y + size * 0.85f, z), new Vector3(size * 0.92f, 0.07f, size * 0.92f), 0.03f, turn: new Vector3(0, turn, 0));
        }
        m.Shade(strength: 0.6f);
    }

    private static void ShapeSled(MeshBuilder m)
    {
        foreach (var side in Both.Sides)
        {
            m.Use(Red).Tube([new Vector3(side * 0.32f, 0.05f, -0.8f), new Vector3(side * 0.32f, 0.05f, 0.55f), new Vector3(side * 0.32f, 0.20f, 0.85f),
                new Vector3(side * 0.32f, 0.42f, 0.80f)], 0.045f)
                .Use(Wood).Box(new Vector3(side * 0.32f, 0.18f, -0.45f), new Vector3(0.07f, 0.22f, 0.07f), 0.02f)
                .Box(new Vector3(side * 0.32f, 0.18f, 0.35f), new Vector3(0.07f, 0.22f, 0.07f), 0.02f);
        }
        for (var i = 0; i < 4; i++)
            m.Use(i % 2 == 0 ? Wood : Wood.Light(0.12f)).Box(new Vector3(-0.33f + i * 0.22f, 0.31f, -0.05f), new Vector3(0.19f, 0.05f, 1.4f), 0.02f);
        m.Use(Linen).Box(new Vector3(0.05f, 0.5f, -0.3f), new Vector3(0.5f, 0.34f, 0.55f), 0.15f, 0.85f, 2)
            .Use(Leather).Box(new Vector3(0.05f, 0.5f, -0.3f), new Vector3(0.53f, 0.36f, 0.08f), 0.03f).Shade();
    }

    private static void ShapeRibs(MeshBuilder m)
    {
        m.Use(bone).Tube([new Vector3(0, 0.12f, -1.3f), new Vector3(0, 0.30f, -0.5f), new Vector3(0, 0.28f, 0.5f), new Vector3(0, 0.08f, 1.3f)], 0.11f, 7,
            0.6f);
        for (var i = 0; i < 5; i++)
        {
            var z = -0.9f + i * 0.45f;
            var size = 1 - MathF.Abs(i - 2) * 0.16f;
            foreach (var side in Both.Sides)
            {
                m.Use(i % 2 == 0 ? bone : bone.Dark(0.08f))
                    .Tube([new Vector3(0, 0.26f, z), new Vector3(side * 0.5f * size, 0.75f * size, z),
                    new Vector3(side * 0.8f * size, 0.5f * size, z + 0.05f), new Vector3(side * 0.72f * size, -0.05f, z + 0.1f)], 0.065f, 6, 0.5f);
            }
        }
        m.Shade();
    }

    private static void ShapeSkull(MeshBuilder m)
    {
        m.Use(bone).Box(new Vector3(0, 0.36f, -0.05f), new Vector3(0.62f, 0.5f, 0.62f), 0.2f, 0.9f, 2)
            .Box(new Vector3(0, 0.20f, 0.40f), new Vector3(0.36f, 0.30f, 0.56f), 0.12f, 0.85f, 2)
            .Use(0x5A3F36).Ball(new Vector3(-0.21f, 0.40f, 0.22f), new Vector3(0.10f, 0.12f, 0.09f))
            .Ball(new Vector3(0.21f, 0.40f, 0.22f), new Vector3(0.10f, 0.12f, 0.09f))
            .Box(new Vector3(0, 0.22f, 0.68f), new Vector3(0.18f, 0.08f, 0.04f), 0.02f).Use(bone.Dark(0.12f));
        foreach (var side in Both.Sides)
        {
            m.Tube([new Vector3(side * 0.28f, 0.52f, -0.05f), new Vector3(side * 0.62f, 0.62f, 0), new Vector3(side * 0.86f, 0.92f, 0.12f)], 0.10f, 7,
                0.25f);
        }
        m.Shade();
    }

    private static void ShapePots(MeshBuilder m)
    {
        foreach (var (x, z, size, paint) in (ReadOnlySpan<(float, float, float, uint)>)[(-0.38f, 0, 1, 0xC8683C), (0.28f, 0.10f, 0.8f, 0xDB8A4E),
            (0.02f, -0.36f, 0.62f, 0x3FA9A0)])
        {
            m.Use(paint).Lathe(new Vector3(x, 0, z),
                [(0, 0), (0.17f * size, 0), (0.32f * size, 0.30f * size), (0.28f * size, 0.52f * size), (0.14f * size, 0.66f * size),
                    (0.20f * size, 0.76f * size), (0.13f * size, 0.76f * size), (0.10f * size, 0.5f * size)], 14)
                .Use(Cream).Lathe(new Vector3(x, 0.33f * size, z), [(0.325f * size, 0), (0.335f * size, 0.03f), (0.325f * size, 0.07f)], 14, 0.005f);
        }
        m.Shade();
    }

    private static void ShapePillar(MeshBuilder m)
    {
        Fluted(m, 1.9f);
        m.Shade(fine: 0.4f);
    }

    private static void ShapeFallenPillar(MeshBuilder m)
    {
        using (m.Place(new Vector3(-1.25f, 0.36f, 0), roll: -88, yaw: 6))
            Fluted(m, 2.3f);
        m.Shade(fine: 0.4f);
    }

    private static void Fluted(MeshBuilder m, float height)
    {
        Paint marble = 0xEBD2A6;
        m.Use(marble.Dark(0.08f)).Box(new Vector3(0, 0.12f, 0), new Vector3(0.95f, 0.24f, 0.95f), 0.05f)
            .Use(marble).Drum(new Vector3(0, 0.22f, 0), 0.36f, height - 0.2f, 0.32f, 14);
        for (var i = 0; i < 10; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 10);
            m.Use(marble.Light(0.15f)).Box(new Vector3(cosine * 0.345f, height / 2 + 0.1f, sine * 0.345f), new Vector3(0.09f, height - 0.35f, 0.09f), 0.03f);
        }
        m.Use(marble.Dark(0.05f)).Drum(new Vector3(0, height - 0.08f, 0), 0.42f, 0.12f, sides: 14);
    }
}
