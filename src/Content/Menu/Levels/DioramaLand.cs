namespace Content;

/// <summary>The round piece of a level's land that its <see cref="Diorama"/> stands on, with all that grows there.</summary>
internal sealed class DioramaLand : IAsset
{
    /// <summary>Metres of land from the middle to the edge.</summary>
    private const float Reach = 9.5f;

    private const float Scale = (Island.Radius - 0.12f) / Reach;

    /// <summary>Things are larger than their land, as toys are.</summary>
    public const float ToyScale = 1.4f * Scale;

    /// <summary>The ground is as rough as its land only inside: at the edge it is even.</summary>
    private const float EvenFrom = 2.6f;

    private const int Rings = 44, Sectors = 150;

    /// <summary>Of the blades of grass, one in so many grows here.</summary>
    private const int Thinning = 3;

    /// <summary>Metres from the middle within which the level's landmark must lie to be seen well.</summary>
    private const float LandmarkReach = 6.2f;

    /// <summary>Round the first build spots, with room for the squad in front.</summary>
    private static readonly Vector2 usualMiddle = new(0, 17);

    private readonly Lock door = new();
    private readonly LandPlan plan;
    private readonly Vector2 middle;
    private readonly Lazy<Terrain> terrain;
    private readonly Standing standing = new();
    private Task? making;

    public DioramaLand(LevelPlan level)
    {
        Name = level.Name;
        plan = level.Land;
        Ground = new Model($"Menu/Worlds/{level.Name}", Shape) { CastsShadow = false, IsNeverCoarse = true };
        var aside = plan.Things[0].At - usualMiddle;
        middle = usualMiddle + aside * MathF.Max(0, 1 - LandmarkReach / aside.Length());
        var corner = new Vector2(MathF.Floor(middle.X - Reach) - 1, MathF.Floor(middle.Y - Reach) - 1);
        terrain = new(() => new Terrain(plan, corner, new Vector2(MathF.Ceiling(2 * Reach) + 3)));
    }

    public string Name { get; }

    public Model Ground { get; }

    public Model Rim => Island.RimOf(plan.Biome);

    /// <summary>There as soon as it is prepared; their places are those of the piece.</summary>
    public IReadOnlyList<Plant> Plants { get; private set; } = [];

    public Task Prepare()
    {
        lock (door)
            return making ??= Task.Run(Make);
    }

    /// <summary>Does this place of the level lie on the piece, so many metres from its edge?</summary>
    public bool Holds(Vector2 place, float verge) => Vector2.Distance(place, middle) < Reach - verge;

    /// <summary>Where a place of the level is on the piece, which has its middle at zero.</summary>
    public Vector3 On(Vector2 place)
    {
        var at = (place - middle) * Scale;
        return new Vector3(at.X, 0, at.Y);
    }

    private void Make()
    {
        foreach (var thing in plan.Things)
            standing.Add(thing.At, thing.Radius);
        var plants = new List<Plant>();
        var blades = 0;
        foreach (var plant in new Planter(plan, terrain.Value, standing, new Random(plan.Seed)).Grow())
        {
            var place = new Vector2(plant.At.X, plant.At.Z);
            if (Holds(place, 0.7f) && (plant.Model != plan.Biome.Tuft && plant.Model != plan.Biome.Pebbles || blades++ % Thinning == 0))
                plants.Add(plant with { At = On(place) + new Vector3(0, Height(place), 0), Scale = plant.Scale * ToyScale });
        }
        Plants = plants;
        Parallel.ForEach(plants.Select(static plant => plant.Model).Distinct().Append(Ground).Append(Rim), static model => model.Prepare());
    }

    private void Shape(MeshBuilder m)
    {
        for (var ring = 0; ring <= Rings; ring++)
        {
            for (var sector = 0; sector < Sectors; sector++)
            {
                var (sine, cosine) = MathF.SinCos(sector * MathF.Tau / Sectors);
                var place = middle + new Vector2(cosine, sine) * (Reach * ring / Rings);
                m.Corners.Add(new Corner
                {
                    Position = On(place) + new Vector3(0, Height(place), 0), Normal = Slope(place), Paint = PaintAt(place),
                    Light = Shade.Under(standing, place.X, place.Y),
                });
                if (ring == Rings)
                    continue;
                var here = ring * Sectors + sector;
                var next = ring * Sectors + (sector + 1) % Sectors;
                m.Triangles.AddRange([here, next, next + Sectors, here, next + Sectors, here + Sectors]);
            }
        }
    }

    /// <summary>In metres of the piece.</summary>
    private float Height(Vector2 place)
    {
        var evenness = Noise.Step(0, EvenFrom, Reach - Vector2.Distance(place, middle));
        return MathF.Max(Terrain.WaterLevel, terrain.Value.Height(place.X, place.Y)) * Scale * evenness;
    }

    private Vector3 Slope(Vector2 place)
    {
        const float Near = 0.15f;
        var (east, north) = (new Vector2(Near, 0), new Vector2(0, Near));
        return Vector3.Normalize(new Vector3(Height(place - east) - Height(place + east), 2 * Near * Scale, Height(place - north) - Height(place + north)));
    }

    private Paint PaintAt(Vector2 place)
    {
        var x = place.X;
        var z = place.Y;
        var land = terrain.Value;
        var colours = plan.Biome.Colours;
        var road = land.Road(x, z);
        var shore = land.Shore(x, z);
        var tone = GroundPainter.Tone(plan, x, z);
        if (land.Height(x, z) < Terrain.WaterLevel)
        {
            var depth = Math.Clamp((Terrain.WaterLevel - land.Height(x, z)) * 1.1f, 0, 1);
            return new Paint(Colour.Lerp(colours.Shallow, colours.Deep, depth).Rgb, 0.7f);
        }
        var ground = tone < 0.5f ? Colour.Lerp(colours.GrassDark, colours.Grass, tone * 2) : Colour.Lerp(colours.Grass, colours.GrassLight, tone * 2 - 1);
        ground = Colour.Lerp(ground, colours.Shore, Noise.Step(1.1f, 0.7f, shore));
        ground = Colour.Lerp(ground, colours.RoadEdge, Noise.Step(0.35f, 0.15f, road));
        ground = Colour.Lerp(ground, Colour.Lerp(colours.Road, colours.RoadLight, Noise.Layers(x, z)), Noise.Step(0, -0.25f, road));
        return new Paint(ground.Rgb).Mix(plan.Biome.Cliff, Noise.Step(0.7f, 1.1f, land.Steepness(x, z)));
    }
}
