namespace Content;

/// <summary>
/// The ground under the squad: grass of the next level, with what a camp needs around it. It grows when the scene begins, as only then the level is known.
/// </summary>
internal sealed class FieldLand : Component
{
    private const float Radius = 4.7f, SkyAway = 3.3f, SkyScale = 2, IslandsRaised = -3;
    private const int Tufts = 34;

    /// <summary>Metres to the edge of the trodden ground. Below it the grass is hollow: where the two touch, they flicker.</summary>
    private const float Worn = 3.9f;

    private static readonly Dictionary<Biome, Model> lawns = Campaign.Biomes.ToDictionary(static biome => biome,
        static biome => new Model($"Menu/Lawns/{biome.Name}", m => Shape(m, biome)) { CastsShadow = false });

    public static readonly Model[] Lawns = [.. lawns.Values];

    /// <summary>Degrees by which the player looks down on it.</summary>
    public required float Pitch { get; init; }

    protected override void Start()
    {
        if (!App.IsDrawn)
            return;
        var biome = Campaign.NextBiome;
        var sky = Sunbeams.Over(biome).Build();
        var turn = Turning.FromAngles(new Vector3(Pitch, 0, 0));
        sky.LocalPosition = Vector3.Transform(Vector3.UnitZ * SkyAway, turn);
        sky.LocalRotation = turn;
        sky.LocalScale = new Vector3(SkyScale);
        var islands = FarIslands.Of(biome, Pitch);
        islands.LocalPosition = new Vector3(0, IslandsRaised, 0);
        sky.Children.Add(islands);
        Node.Children.Add(sky, new Node("Lawn") { Components = { new ModelView { Model = lawns[biome] } } });
        Node.Children.Add(
            Island.Put(CampLife.Tent.Build(), -3.85f, 1.5f, 120, 0.75f), Island.Put(CampLife.Campfire.Build(), 3.7f, 1.3f, 0),
            Island.Put(Goods.Crate.Build(), 2.3f, 3.75f, 20), Island.Put(Goods.Barrel.Build(), 1.5f, 3.95f, 0),
            Plant(biome.Trees[1], 3.5f, 3, 80, 0.8f),
            Plant(biome.Bush, -4.1f, -0.6f, 0, 0.75f), Plant(biome.Bush, 4.2f, -0.3f, 90, 0.7f), Plant(biome.Flowers, -3.6f, -1.8f, 0, 1),
            Plant(biome.Flowers, 3.7f, -1.4f, 30, 1), Plant(biome.Tuft, -3.4f, -0.2f, 0, 1), Plant(biome.Tuft, 0.4f, 4.1f, 40, 1),
            Plant(biome.Stones[0], 3.8f, 0.5f, 0, 0.25f));
    }

    private static Node Plant(Model plant, float x, float z, float yaw, float scale) =>
        Island.Put(new Node(plant.Name) { Components = { new ModelView { Model = plant } } }, x, z, yaw, scale);

    /// <summary>Seen from above, its colours would be pale without some shade of their own.</summary>
    private static void Shape(MeshBuilder m, Biome biome)
    {
        Paint grass = new Paint(biome.Colours.Grass.Rgb).Dark(0.24f), worn = new Paint(biome.Colours.GrassLight.Rgb).Dark(0.2f);
        m.Gradient = (0.8f, 1);
        m.Use(grass).Lathe(new Vector3(0, -0.5f, 0),
            [(Radius - 0.4f, 0), (Radius, 0.15f), (Radius, 0.36f), (Radius - 0.2f, 0.5f), (Worn - 0.03f, 0.5f), (Worn - 0.1f, 0.4f), (0, 0.4f)], 56, 0.06f);
        for (var i = 0; i < Tufts; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + i * 7 % 5 * 0.1f) * MathF.Tau / Tufts);
            var size = 0.26f + i * 7 % 5 * 0.04f;
            m.Use(grass).Ball(new Vector3(cosine * (Radius - 0.1f), -0.3f, sine * (Radius - 0.1f)), new Vector3(size, size * 0.85f, size));
        }
        m.Gradient = (1, 1);
        m.Use(worn).Lathe(new Vector3(0, 0, 0), [(Worn, 0), (Worn - 0.06f, 0.012f), (0, 0.012f)], 48, 0.004f);
        m.Shade();
    }
}
