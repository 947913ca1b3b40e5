using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Model pumpBeam = new("Landmarks/PumpBeam", ShapePumpBeam);

    private static void ShapePumpBeam(MeshBuilder m) => m.Use(Red).Box(new Vector3(0, 0, 0.1f), new Vector3(0.34f, 0.42f, 4.0f), 0.06f)
        .Box(new Vector3(0, -0.15f, 2.15f), new Vector3(0.36f, 1.3f, 0.5f), 0.16f, smooth: 2)
        .Use(Gold).Box(new Vector3(0, 0.2f, 0.1f), new Vector3(0.36f, 0.06f, 3.6f), 0.02f)
        .Use(Iron).Box(new Vector3(0, -0.1f, -1.9f), new Vector3(0.8f, 0.9f, 0.6f), 0.12f).Rod(new Vector3(-0.4f, 0, 0), new Vector3(0.4f, 0, 0), 0.16f)
        .Rod(new Vector3(0, -0.6f, 2.3f), new Vector3(0, -2.4f, 2.3f), 0.04f).Shade(onGround: false, strength: 0.5f);

    /// <summary>Nods all day.</summary>
    public static readonly Template<Node> OilPump = Landmark.Of("OilPump", new(1.8f, 2.6f, 4.4f), ShapeOilPump,
        static () => [Landmark.Part(pumpBeam, new Vector3(0, 2.7f, 0), new Moving { Rocks = new Vector3(13, 0, 0), Beat = 3.2f })]);

    private static void ShapeOilPump(MeshBuilder m)
    {
        m.Use(ConcreteDark).Box(new Vector3(0, 0.12f, -0.2f), new Vector3(1.7f, 0.26f, 4.2f), 0.06f);
        foreach (var side in Both.Sides)
        {
            m.Use(Steel).Rod(new Vector3(side * 0.62f, 0.2f, 0.75f), new Vector3(side * 0.2f, 2.6f, 0), 0.09f, sides: 8)
                .Rod(new Vector3(side * 0.62f, 0.2f, -0.75f), new Vector3(side * 0.2f, 2.6f, 0), 0.09f, sides: 8)
                .Rod(new Vector3(side * 0.42f, 1.4f, 0.38f), new Vector3(side * 0.42f, 1.4f, -0.38f), 0.05f, sides: 6);
        }
        m.Use(Blue).Box(new Vector3(0, 0.72f, -1.75f), new Vector3(1.0f, 0.95f, 0.95f), 0.12f)
            .Use(Iron).Drum(new Vector3(-0.55f, 0.8f, -1.75f), 0.42f, 0.14f, turn: new Vector3(0, 0, 90)).Drum(new Vector3(0, 0.2f, 2.3f), 0.22f, 0.45f)
            .Use(Red).Drum(new Vector3(0, 0.6f, 2.3f), 0.28f, 0.1f).Use(RedDark).Drum(new Vector3(1.9f, 0, -1.2f), 0.75f, 1.5f, sides: 16)
            .Use(Steel).Drum(new Vector3(1.9f, 0.7f, -1.2f), 0.78f, 0.1f, sides: 16)
            .Tube([new Vector3(0.2f, 0.3f, 2.3f), new Vector3(1.2f, 0.25f, 1.9f), new Vector3(1.8f, 0.3f, 0.6f), new Vector3(1.9f, 0.35f, -0.5f)], 0.08f)
            .Shade(fine: 0.7f);
    }
}
