using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Paint fur = 0xF2F7FF, yetiSkin = 0x8FB4DC;

    private static readonly Model yetiArm = new("Landmarks/YetiArm", ShapeYetiArm);

    private static void ShapeYetiArm(MeshBuilder m)
    {
        m.Gradient = (0.84f, 1.05f);
        m.Use(fur).Capsule(Vector3.Zero, new Vector3(0.55f, 0.75f, 0.1f), 0.3f, 0.26f)
            .Capsule(new Vector3(0.55f, 0.75f, 0.1f), new Vector3(0.5f, 1.55f, 0.2f), 0.26f, 0.2f)
            .Use(yetiSkin).Ball(new Vector3(0.5f, 1.78f, 0.24f), new Vector3(0.27f, 0.3f, 0.16f), 3);
        m.Shade(onGround: false, strength: 0.4f);
    }

    /// <summary>He is real, he is shy, and he waves.</summary>
    public static readonly Template<Node> Yeti = Landmark.Of("Yeti", new(2, 2.6f, 1.8f), ShapeYeti,
        static () => [Landmark.Part(yetiArm, new Vector3(0.82f, 1.6f, 0.1f), new Moving { Rocks = new Vector3(0, 0, 24), Beat = 1.3f })]);

    private static void ShapeYeti(MeshBuilder m)
    {
        m.Gradient = (0.8f, 1.06f);
        m.Use(fur).Ball(new Vector3(0, 1.05f, 0), new Vector3(1.05f, 1.15f, 0.9f), 4).Ball(new Vector3(0, 2.3f, 0.1f), new Vector3(0.78f, 0.74f, 0.7f), 4)
            .Use(yetiSkin).Ball(new Vector3(0, 2.26f, 0.5f), new Vector3(0.5f, 0.46f, 0.36f), 3)
            .Use(0x3A4E78).Tube([new Vector3(-0.22f, 2.02f, 0.84f), new Vector3(0, 1.94f, 0.87f), new Vector3(0.22f, 2.02f, 0.84f)], 0.04f, 6)
            .Use(fur).Capsule(new Vector3(-0.85f, 1.7f, 0.1f), new Vector3(-1.15f, 0.7f, 0.35f), 0.3f, 0.24f)
            .Use(yetiSkin).Ball(new Vector3(-1.16f, 0.5f, 0.4f), new Vector3(0.22f, 0.24f, 0.2f));
        foreach (var side in Both.Sides)
        {
            m.Use(White).Ball(new Vector3(side * 0.2f, 2.4f, 0.78f), 0.13f).Use(Black).Ball(new Vector3(side * 0.19f, 2.4f, 0.88f), 0.065f)
                .Use(fur).Ball(new Vector3(side * 0.24f, 2.62f, 0.66f), new Vector3(0.24f, 0.1f, 0.16f))
                .Ball(new Vector3(side * 0.5f, 0.3f, 0.25f), new Vector3(0.42f, 0.36f, 0.5f), 3)
                .Use(yetiSkin).Ball(new Vector3(side * 0.52f, 0.16f, 0.68f), new Vector3(0.34f, 0.18f, 0.26f))
                .Use(0xC9B48C).Lathe(new Vector3(side * 0.5f, 2.8f, 0), [(0.12f, 0), (0.08f, 0.2f), (0, 0.42f)], 8, 0.01f, new Vector3(0, 0, -side * 22));
        }
        m.Use(Red).Lathe(new Vector3(0, 1.68f, 0.05f), [(0.68f, 0), (0.78f, 0.08f), (0.68f, 0.22f)], 18)
            .Box(new Vector3(0.35f, 1.35f, 0.82f), new Vector3(0.26f, 0.7f, 0.1f), 0.04f)
            .Shade(fine: 0.8f);
    }
}
