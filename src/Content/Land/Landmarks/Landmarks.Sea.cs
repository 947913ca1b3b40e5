using static Content.Paints;

namespace Content;

/// <summary>What one sees from a beach. All of it needs open water.</summary>
public static partial class Landmarks
{
    private const float InDeepWater = -0.75f;

    private static readonly Model
        dolphin = new("Landmarks/Dolphin", ShapeDolphin),
        sailboat = new("Landmarks/SailboatBody", ShapeSailboat),
        buoy = new("Landmarks/BuoyBody", ShapeBuoy);

    private static void ShapeDolphin(MeshBuilder m)
    {
        Paint skin = ((Paint)0x6C8FB8).Shiny(0.5f);
        m.Gradient = (0.85f, 1.1f);
        m.Use(skin).Ball(Vector3.Zero, new Vector3(0.30f, 0.28f, 0.74f), 3)
            .Tube([new Vector3(0, 0, -0.4f), new Vector3(0, -0.05f, -0.8f), new Vector3(0, -0.18f, -1.12f)], 0.17f, 8, 0.4f)
            .Rod(new Vector3(0, -0.03f, 0.6f), new Vector3(0, -0.08f, 0.98f), 0.10f, 0.05f, 8)
            .Slab(new Vector3(0, 0.22f, -0.05f), [new(-0.22f, 0), new(0.2f, 0), new(-0.2f, 0.34f)], 0.06f, turn: new Vector3(0, -90, 0))
            .Use(0xF2F6FA).Ball(new Vector3(0, -0.1f, 0.08f), new Vector3(0.25f, 0.2f, 0.62f), 3);
        foreach (var side in Both.Sides)
        {
            m.Use(skin.Dark(0.1f)).Ball(new Vector3(side * 0.2f, -0.2f, -1.2f), new Vector3(0.24f, 0.04f, 0.13f), 2, new Vector3(20, side * 25, 0))
                .Ball(new Vector3(side * 0.34f, -0.14f, 0.16f), new Vector3(0.22f, 0.04f, 0.12f), 2, new Vector3(0, side * 30, -side * 25))
                .Use(Black).Ball(new Vector3(side * 0.23f, 0.05f, 0.52f), 0.045f, 1);
        }
        m.Shade(onGround: false, strength: 0.4f);
    }

    private static void ShapeSailboat(MeshBuilder m)
    {
        m.Use(White).Ball(Vector3.Zero, new Vector3(0.72f, 0.55f, 1.75f), 4).Use(Red).Ball(new Vector3(0, -0.08f, 0), new Vector3(0.75f, 0.5f, 1.78f), 4)
            .Use(Wood).Ball(new Vector3(0, 0.3f, -0.1f), new Vector3(0.58f, 0.32f, 1.45f), 4)
            .Use(WoodDark).Rod(new Vector3(0, 0.4f, 0.35f), new Vector3(0, 4.3f, 0.35f), 0.07f, 0.04f)
            .Rod(new Vector3(0, 0.95f, 0.35f), new Vector3(0, 0.95f, -1.5f), 0.05f);
        for (var band = 0; band < 4; band++)
        {
            var low = band;
            m.Use(band % 2 == 0 ? White : Orange).Cloth(5, 1, (along, up) => Sail((low + up) / 4, -along * 1.7f + 0.3f, 3));
        }
        m.Use(White).Cloth(5, 3, static (along, up) => Sail(up, along * 1.2f + 0.42f, 2.3f)).Shade(onGround: false, strength: 0.5f);

        static Vector3 Sail(float up, float along, float height) =>
            new(0.32f * MathF.Sin(up * 2.6f + 0.3f) * (1 - up), 1 + up * height, 0.35f + (along - 0.35f) * (1 - up * 0.97f));
    }

    private static void ShapeBuoy(MeshBuilder m) => m.Use(Red).Lathe(Vector3.Zero, [(0, -0.3f), (0.42f, -0.1f), (0.46f, 0.2f), (0.2f, 0.36f), (0.12f, 1)], 14)
        .Use(White).Lathe(Vector3.Zero, [(0.445f, 0), (0.475f, 0.02f), (0.475f, 0.14f), (0.445f, 0.16f)], 14, 0.01f)
        .Use(Gold.Lit(0.8f)).Ball(new Vector3(0, 1.08f, 0), 0.14f).Shade(onGround: false, strength: 0.4f);

    /// <summary>Sand, two palms, and nobody on it.</summary>
    public static readonly Template<Node> Islet = Landmark.Sight("Islet", ShapeIslet, static () => [Palm(-0.6f, 0.3f, 20, 1), Palm(0.3f, 0.6f, 170, 0.8f)]);

    private static void ShapeIslet(MeshBuilder m)
    {
        m.Use(0xF4E2B4).Ball(new Vector3(0, InDeepWater, 0), new Vector3(3.4f, 0.95f, 2.6f), 4)
            .Use(0xD9CF8C).Ball(new Vector3(-0.2f, InDeepWater + 0.28f, 0.2f), new Vector3(2.3f, 0.82f, 1.7f), 4)
            .Use(0xEDE6D8).Rock(new Vector3(1.7f, -0.1f, -0.9f), new Vector3(0.7f, 0.6f, 0.55f), 5)
            .Rock(new Vector3(2.5f, -0.35f, -0.3f), new Vector3(0.42f, 0.4f, 0.4f), 9).Shade(fine: 0.8f);
    }

    /// <summary>Rocks that the tide has left, white with foam.</summary>
    public static readonly Template<Node> Reef = Landmark.Sight("Reef", ShapeReef);

    private static void ShapeReef(MeshBuilder m)
    {
        m.Gradient = (0.7f, 1.1f);
        ReadOnlySpan<(float, float, float)> rocks = [(0, 0, 1), (1.5f, 0.5f, 0.62f), (-1.3f, 0.8f, 0.7f), (0.7f, -1.2f, 0.45f), (-2.2f, -0.3f, 0.4f)];
        foreach (var (x, z, size) in rocks)
            m.Use(((Paint)0xCFC6B8).Dark(size * 0.1f)).Rock(new Vector3(x, -0.5f, z), new Vector3(1, 0.9f, 0.9f) * size, (int)(size * 90), 10);
        m.Shade();
    }

    public static readonly Template<Node>
        Sailboat = Afloat(sailboat, -0.25f, static () => new Moving { Bobs = new Vector3(0, 0.07f, 0), Rocks = new Vector3(2, 0, 6), Beat = 5 }),
        Buoy = Afloat(buoy, -0.3f, static () => new Moving { Bobs = new Vector3(0, 0.1f, 0), Rocks = new Vector3(9, 0, 7), Beat = 3 });

    /// <summary>They leap out of the water one after the other, all day long.</summary>
    public static readonly Template<Node> Dolphins = new("Landmarks/Dolphins", static () =>
    {
        const float Leap = 2.1f;
        var wheel = new Node("Wheel") { LocalPosition = new Vector3(0, -1.7f, 0), Components = { new Moving { Turns = new Vector3(75, 0, 0) } } };
        for (var i = 0; i < 3; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 0.75f);
            wheel.Children.Add(new Node("Dolphin")
            {
                LocalPosition = new Vector3(i % 2 * 0.9f, cosine * Leap, sine * Leap), LocalAngles = new Vector3(float.RadiansToDegrees(i * 0.75f), 0, 0),
                Components = { new ModelView { Model = dolphin } },
            });
        }
        return new Node("Dolphins") { Children = { wheel } };
    });

    private static Template<Node> Afloat(Model model, float height, Func<Moving> motion) =>
        new($"{model.Name}Afloat", () => new Node { Children = { Landmark.Part(model, new Vector3(0, height, 0), motion()) } });

    private static Node Palm(float x, float z, float yaw, float scale) => new("Palm")
    {
        LocalPosition = new Vector3(x, 0.1f, z), LocalRotation = Turning.FromYaw(yaw), LocalScale = new Vector3(scale),
        Components = { new ModelView { Model = DesertPlants.Palm } },
    };
}
