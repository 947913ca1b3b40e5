namespace Content;

/// <summary>A piece of land that floats in the menu, with a camp on it. What grows and stands there tells the player where he will fight next.</summary>
public sealed class Island
{
    private const float Radius = 3;
    private const int Tufts = 22;

    /// <summary>Metres that a landmark may take behind the squad.</summary>
    private static readonly Vector3 landmarkRoom = new(2.9f, 2.6f, 2.4f);

    private static readonly Dictionary<Biome, Island> islands = Campaign.Biomes.ToDictionary(static biome => biome, static biome => new Island(biome));

    public static readonly Template<Node>[] Camps = [.. islands.Values.Select(static island => island.Camp)];

    private Island(Biome biome)
    {
        Land = new Model($"Menu/Islands/{biome.Name}", m => Shape(m, biome));
        Camp = new Template<Node>($"Menu/Camps/{biome.Name}", () => Settle(biome));
    }

    /// <summary>With nothing on it. Its ground lies at the height of its node.</summary>
    public Model Land { get; }

    public Template<Node> Camp { get; }

    public static Island Of(Biome biome) => islands[biome];

    private Node Settle(Biome biome) => new()
    {
        Components = { new ModelView { Model = Land } },
        Children =
        {
            Put(CampLife.Tent.Build(), -1.75f, 1.25f, 150), Put(CampLife.Campfire.Build(), 1.75f, 0.25f, 0),
            Put(Goods.Crate.Build(), 2.15f, 1.25f, 20), Put(Goods.Barrel.Build(), 1.45f, 1.55f, 0),
            Grow(biome.Trees[0], -2.35f, 2.1f, 10, 0.78f), Grow(biome.Trees[1], 2.0f, 2.25f, 80, 0.85f),
            Grow(biome.Bush, -2.65f, 0.35f, 0, 0.8f), Grow(biome.Bush, 2.62f, -0.45f, 90, 0.7f), Grow(biome.Stones[0], -1.75f, -2.05f, 0, 0.28f),
            Grow(biome.Tuft, -2.2f, -1.4f, 0, 1), Grow(biome.Tuft, 2.1f, -1.5f, 60, 1), Grow(biome.Tuft, -0.6f, -2.65f, 20, 0.8f),
            Grow(biome.Flowers, -2.5f, -0.75f, 0, 1), Grow(biome.Flowers, 1.45f, -2.3f, 30, 1),
        },
    };

    /// <summary>The one thing by which players remember a level, small enough for the island.</summary>
    public static Node Landmark(LandPlan land)
    {
        var landmark = land.Things[0].What.Build();
        var fit = landmarkRoom / (landmark.GetBelow<BoxCollider>()?.Size ?? Vector3.One);
        return Put(landmark, 0.15f, 2, 165, MathF.Min(fit.X, MathF.Min(fit.Y, fit.Z)));
    }

    /// <summary>On the island's ground.</summary>
    public static Node Put(Node thing, float x, float z, float yaw, float scale = 1)
    {
        (thing.LocalPosition, thing.LocalRotation, thing.LocalScale) = (new Vector3(x, 0, z), Turning.FromYaw(yaw), thing.LocalScale * scale);
        return thing;
    }

    private static Node Grow(Model plant, float x, float z, float yaw, float scale) =>
        Put(new Node(plant.Name) { Components = { new ModelView { Model = plant } } }, x, z, yaw, scale);

    private static void Shape(MeshBuilder m, Biome biome)
    {
        Paint grass = Painted(biome.Colours.Grass), light = Painted(biome.Colours.GrassLight);
        m.Gradient = (0.86f, 1.04f);
        m.Use(grass).Lathe(new Vector3(0, -0.3f, 0), [(Radius - 0.3f, 0), (Radius, 0.08f), (Radius, 0.2f), (Radius - 0.14f, 0.3f), (0, 0.3f)], 48, 0.06f);
        for (var i = 0; i < Tufts; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + i * 7 % 5 * 0.1f) * MathF.Tau / Tufts);
            var size = 0.2f + i * 7 % 5 * 0.035f;
            m.Use(grass).Ball(new Vector3(cosine * (Radius - 0.13f), -0.27f, sine * (Radius - 0.13f)), new Vector3(size, size * 0.85f, size));
        }
        m.Gradient = (1, 1);
        m.Use(light).Lathe(new Vector3(0, 0, -0.1f), [(2.55f, 0), (2.5f, 0.01f), (0, 0.01f)], 40, 0.004f)
            .Use(Painted(biome.Colours.RoadLight)).Lathe(new Vector3(0, 0.01f, -0.35f), [(1.95f, 0), (1.9f, 0.012f), (0, 0.012f)], 32, 0.004f);
        m.Shade();
        Hang(m, biome.Cliff);
    }

    /// <summary>Without the shade that things on the ground have: light comes from below, too.</summary>
    private static void Hang(MeshBuilder m, Paint cliff)
    {
        m.Gradient = (0.6f, 1.12f);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 9 + 0.3f);
            m.Use(cliff.Light(i % 3 * 0.08f)).Rock(new Vector3(cosine * 2, -1.02f, sine * 2), new Vector3(1.05f, 0.8f, 1.05f), i + 3);
        }
        m.Use(cliff.Dark(0.1f)).Rock(new Vector3(0, -1.35f, 0), new Vector3(1.9f, 1.1f, 1.9f), 21);
    }

    private static Paint Painted(Colour colour) => new(colour.Rgb);
}
