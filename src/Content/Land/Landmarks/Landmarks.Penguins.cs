using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Model penguin = new("Landmarks/Penguin", ShapePenguin);

    private static void ShapePenguin(MeshBuilder m)
    {
        Paint coat = 0x7F90AD;
        m.Gradient = (0.86f, 1.06f);
        m.Use(coat).Ball(new Vector3(0, 0.52f, 0), new Vector3(0.34f, 0.5f, 0.32f), 3).Ball(new Vector3(0, 1.06f, 0.02f), new Vector3(0.26f, 0.25f, 0.25f), 3)
            .Use(White).Ball(new Vector3(0, 0.48f, 0.1f), new Vector3(0.27f, 0.42f, 0.27f), 3)
            .Ball(new Vector3(0, 1.02f, 0.1f), new Vector3(0.19f, 0.17f, 0.19f))
            .Use(Orange).Rod(new Vector3(0, 1.03f, 0.24f), new Vector3(0, 0.99f, 0.44f), 0.06f, 0.015f, 6);
        foreach (var side in Both.Sides)
        {
            m.Use(coat).Ball(new Vector3(side * 0.36f, 0.58f, 0), new Vector3(0.07f, 0.3f, 0.15f), 2, new Vector3(0, 0, side * 20))
                .Use(Orange).Ball(new Vector3(side * 0.14f, 0.05f, 0.14f), new Vector3(0.12f, 0.05f, 0.18f), 1).Use(Black)
                .Ball(new Vector3(side * 0.1f, 1.11f, 0.25f), 0.035f, 1);
        }
        m.Shade(strength: 0.5f);
    }

    /// <summary>They have come to watch. The squad goes round them.</summary>
    public static readonly Template<Node> Penguins = Landmark.Of("Penguins", new(2.2f, 1, 1.8f), ShapePenguins, static () =>
    [
        Watching(-0.75f, 0.3f, -12, 1, 1.1f), Watching(0.05f, 0.5f, 8, 0.9f, 1.5f), Watching(0.8f, 0.25f, 22, 1.05f, 1.25f),
        Watching(-0.3f, -0.45f, -24, 0.7f, 0.8f), Watching(0.5f, -0.5f, 10, 0.95f, 1.7f),
    ], Layer.Rail);

    private static void ShapePenguins(MeshBuilder m)
    {
        Vector2[] floe =
        [
            new(-1.5f, -0.3f), new(-1.1f, -0.95f), new(-0.2f, -1.15f), new(0.8f, -1), new(1.45f, -0.45f), new(1.5f, 0.35f), new(0.9f, 1),
            new(-0.1f, 1.1f), new(-1.05f, 0.85f),
        ];
        m.Use(((Paint)0xD8F2FC).Shiny(0.7f)).Slab(new Vector3(0, 0.04f, 0), floe, 0.12f, 0.05f, new Vector3(90, 0, 0)).Shade();
    }

    private static Node Watching(float x, float z, float yaw, float size, float beat)
    {
        var node = Landmark.Part(penguin, new Vector3(x, 0.08f, z), new Moving { Rocks = new Vector3(0, 0, 8), Beat = beat });
        node.LocalRotation = Turning.FromYaw(yaw);
        node.LocalScale = new Vector3(size);
        return node;
    }
}
