namespace Content;

/// <summary>Round pieces of land that float in the menu. Their ground lies at the height of their node.</summary>
public static class Island
{
    public const float Radius = 3;

    private const int Tufts = 22;

    private static readonly Dictionary<Biome, Model> bare =
        Campaign.Biomes.ToDictionary(static biome => biome, static biome => new Model($"Menu/Islands/{biome.Name}", m => Shape(m, biome)));

    private static readonly Dictionary<Biome, Model> rims =
        Campaign.Biomes.ToDictionary(static biome => biome, static biome => new Model($"Menu/Rims/{biome.Name}", m => ShapeRim(m, biome)));

    public static readonly Model[] All = [.. bare.Values, .. rims.Values];

    /// <summary>With nothing on it.</summary>
    public static Model Of(Biome biome) => bare[biome];

    /// <summary>On the island's ground.</summary>
    public static Node Put(Node thing, float x, float z, float yaw, float scale = 1)
    {
        thing.LocalPosition = new Vector3(x, 0, z);
        thing.LocalRotation = Turning.FromYaw(yaw);
        thing.LocalScale = thing.LocalScale * scale;
        return thing;
    }

    /// <summary>All below the ground, and the grass that hangs over its edge.</summary>
    public static Model RimOf(Biome biome) => rims[biome];

    private static void Shape(MeshBuilder m, Biome biome)
    {
        ShapeRim(m, biome);
        m.Gradient = (1, 1);
        m.Use(Painted(biome.Colours.Grass)).Lathe(default, [(Radius - 0.14f, 0), (0, 0)], 48);
        m.Use(Painted(biome.Colours.GrassLight)).Lathe(new Vector3(0, 0, -0.1f), [(2.55f, 0), (2.5f, 0.01f), (0, 0.01f)], 40, 0.004f)
            .Use(Painted(biome.Colours.RoadLight)).Lathe(new Vector3(0, 0.01f, -0.35f), [(1.95f, 0), (1.9f, 0.012f), (0, 0.012f)], 32, 0.004f);
    }

    private static void ShapeRim(MeshBuilder m, Biome biome)
    {
        var grass = Painted(biome.Colours.Grass);
        m.Gradient = (0.86f, 1.04f);
        m.Use(grass).Lathe(new Vector3(0, -0.3f, 0), [(Radius - 0.3f, 0), (Radius, 0.08f), (Radius, 0.2f), (Radius - 0.14f, 0.3f)], 48, 0.06f);
        for (var i = 0; i < Tufts; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + i * 7 % 5 * 0.1f) * MathF.Tau / Tufts);
            var size = 0.2f + i * 7 % 5 * 0.035f;
            m.Use(grass).Ball(new Vector3(cosine * (Radius - 0.13f), -0.27f, sine * (Radius - 0.13f)), new Vector3(size, size * 0.85f, size));
        }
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
