using static Content.Paints;

namespace Content;

public static partial class Landmarks
{
    private static readonly Model
        swan = new("Landmarks/Swan", ShapeSwan),
        flamingo = new("Landmarks/Flamingo", ShapeFlamingo),
        gull = new("Landmarks/Gull", static m => Glide(m, 0xFFFFFF, 0x9AA6B4, 0.62f)),
        vulture = new("Landmarks/Vulture", static m => Glide(m, 0x5A3A34, 0x2E2224, 1.05f));

    private static void ShapeSwan(MeshBuilder m)
    {
        m.Gradient = (0.86f, 1.06f);
        m.Use(0xFCFCFF).Ball(new Vector3(0, 0.16f, 0), new Vector3(0.34f, 0.26f, 0.5f), 3)
            .Ball(new Vector3(0, 0.34f, -0.46f), new Vector3(0.16f, 0.12f, 0.24f))
            .Tube([new Vector3(0, 0.2f, 0.4f), new Vector3(0, 0.5f, 0.58f), new Vector3(0, 0.82f, 0.42f), new Vector3(0, 0.92f, 0.56f)], 0.08f, 8, 0.85f)
            .Ball(new Vector3(0, 0.93f, 0.6f), new Vector3(0.1f, 0.1f, 0.14f)).Use(Orange)
            .Rod(new Vector3(0, 0.92f, 0.7f), new Vector3(0, 0.87f, 0.86f), 0.05f, 0.02f, 6)
            .Use(Black).Ball(new Vector3(0.08f, 0.96f, 0.64f), 0.025f, 1).Ball(new Vector3(-0.08f, 0.96f, 0.64f), 0.025f, 1);
        foreach (var side in Both.Sides)
            m.Use(0xEEF0FA).Ball(new Vector3(side * 0.26f, 0.28f, -0.08f), new Vector3(0.12f, 0.2f, 0.42f), 3, new Vector3(-8, side * 8, 0));
        m.Shade(onGround: false, strength: 0.4f);
    }

    private static void ShapeFlamingo(MeshBuilder m)
    {
        Paint pink = 0xFF8FB0;
        m.Gradient = (0.86f, 1.08f);
        m.Use(pink).Ball(new Vector3(0, 0.98f, 0), new Vector3(0.24f, 0.22f, 0.38f), 3).Ball(new Vector3(0, 1.04f, -0.3f), new Vector3(0.14f, 0.1f, 0.22f))
            .Tube([new Vector3(0, 1.05f, 0.28f), new Vector3(0, 1.4f, 0.5f), new Vector3(0, 1.72f, 0.3f), new Vector3(0, 1.78f, 0.46f)], 0.065f, 8, 0.85f)
            .Ball(new Vector3(0, 1.79f, 0.48f), new Vector3(0.08f, 0.08f, 0.11f)).Use(Black)
            .Rod(new Vector3(0, 1.76f, 0.56f), new Vector3(0, 1.62f, 0.64f), 0.045f, 0.02f, 6)
            .Use(0xE8607E).Rod(new Vector3(0.07f, -0.3f, 0), new Vector3(0.07f, 0.84f, 0), 0.028f, sides: 5)
            .Tube([new Vector3(-0.07f, 0.84f, 0), new Vector3(-0.07f, 0.5f, 0.14f), new Vector3(-0.05f, 0.46f, -0.14f)], 0.028f, 5)
            .Shade(strength: 0.4f);
    }

    /// <summary>A pair with its young, for still water.</summary>
    public static readonly Template<Node> Swans = new("Landmarks/Swans", static () => new Node("Swans")
    {
        Components = { new Moving { Turns = new Vector3(0, -9, 0) } },
        Children = { Swimming(0, 0.9f), Swimming(72, 0.84f), Swimming(122, 0.48f), Swimming(156, 0.44f) },
    });

    /// <summary>They stand in shallow water, each on one leg.</summary>
    public static readonly Template<Node> Flamingos = new("Landmarks/Flamingos", static () => new Node("Flamingos")
    {
        Children = { Wading(10, 35), Wading(95, -30), Wading(185, 25), Wading(275, -40) },
    });

    public static readonly Template<Node>
        Gulls = new("Landmarks/Gulls", static () => Circling("Gulls", gull, 5, 3.6f, 4.4f, 26)),
        Vultures = new("Landmarks/Vultures", static () => Circling("Vultures", vulture, 3, 3.2f, 5, 17));

    /// <summary>Wings spread, seen from above.</summary>
    private static void Glide(MeshBuilder m, Paint body, Paint tips, float span)
    {
        m.Use(body).Ball(Vector3.Zero, new Vector3(0.13f, 0.11f, 0.34f) * (0.7f + span * 0.5f)).Use(Orange)
            .Rod(new Vector3(0, 0, 0.34f), new Vector3(0, -0.02f, 0.5f), 0.045f, 0.015f, 5);
        foreach (var side in Both.Sides)
        {
            m.Use(body).Box(new Vector3(side * span * 0.42f, 0.07f, 0.04f), new Vector3(span * 0.8f, 0.04f, 0.26f), 0.02f,
                turn: new Vector3(0, -side * 8, side * 12))
                .Use(tips).Box(new Vector3(side * span * 1.02f, 0.12f, -0.06f), new Vector3(span * 0.6f, 0.035f, 0.19f), 0.015f,
                    turn: new Vector3(0, side * 20, -side * 4));
        }
    }

    /// <summary>One behind the other, each with room for its neck.</summary>
    private static Node Swimming(float angle, float size) => new("Swan")
    {
        LocalPosition = Vector3.Transform(new Vector3(0, -0.36f, 1.7f), Turning.FromYaw(angle)),
        LocalRotation = Turning.FromYaw(angle - 90), LocalScale = new Vector3(size),
        Components = { new ModelView { Model = swan } },
    };

    /// <summary>In a round, and all look outwards, so that no two heads meet.</summary>
    private static Node Wading(float angle, float turn)
    {
        var at = Vector3.Transform(new Vector3(0, -0.2f, 0.95f), Turning.FromYaw(angle));
        var node = Landmark.Part(flamingo, at, new Moving { Rocks = new Vector3(5, 0, 0), Beat = 2.6f + at.X * 0.5f });
        node.LocalRotation = Turning.FromYaw(angle + turn);
        return node;
    }

    /// <summary>It circles for ever, and so do its shadows.</summary>
    private static Node Circling(string name, Model bird, int count, float radius, float height, float degreesASecond)
    {
        var flock = new Node(name) { Components = { new Moving { Turns = new Vector3(0, degreesASecond, 0) }, new Flock() } };
        for (var i = 0; i < count; i++)
        {
            var angle = i * 360f / count + i * 17 % 30;
            var place = Vector3.Transform(new Vector3(0, height + i % 3 * 0.45f, radius + i % 2 * 0.9f), Turning.FromYaw(angle));
            var course = new Vector3(0, angle + 90, -16);
            flock.Children.Add(new Node(bird.Name) { LocalPosition = place, LocalAngles = course, Components = { new ModelView { Model = bird } } });
        }
        return flock;
    }
}
