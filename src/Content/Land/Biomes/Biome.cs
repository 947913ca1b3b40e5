namespace Content;

/// <summary>The colours, plants and light that turn the one way of making land into a season or a region.</summary>
public sealed record Biome(string Name)
{
    /// <summary>Whose clothes the soldiers wear.</summary>
    public WeatherType Weather { get; init; } = WeatherType.Default;
    public required GroundColours Colours { get; init; }
    public required Light Light { get; init; }

    /// <summary>Bare earth or rock on steep ground.</summary>
    public required Paint Cliff { get; init; }

    /// <summary>The first ones are the commonest.</summary>
    public required Model[] Trees { get; init; }
    public required Model[] Stones { get; init; }
    public required Model Pebbles { get; init; }
    public required Model Bush { get; init; }
    public required Model Crag { get; init; }
    public required Model Tuft { get; init; }
    public required Model Flowers { get; init; }

    public RoadSurface Roads { get; init; }

    /// <summary>Half as many metres of grass, or fresh snow, between the wheel tracks of the enemy's roads.</summary>
    public float BetweenWheels { get; init; }

    /// <summary>How thick the grass stands.</summary>
    public float Grass { get; init; } = 1;

    /// <summary>How close the trees stand.</summary>
    public float Forest { get; init; } = 1;

    /// <summary>What people grow beyond the battlefield, row by row. Each field has one of these.</summary>
    public Model[][] Fields { get; init; } = [];

    /// <summary>All that can grow there, trees first.</summary>
    public IEnumerable<Model> Plants => [.. Trees, .. Stones, Bush, Crag, Pebbles, Tuft, Flowers, .. Fields.SelectMany(static crops => crops)];

    /// <summary>What else they have left there, one thing on its own in each place.</summary>
    public Template<Node>[] Sights { get; init; } = [];
}
