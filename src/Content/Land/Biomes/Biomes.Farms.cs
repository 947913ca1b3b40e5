namespace Content;

public static partial class Biomes
{
    /// <summary>Dry hills that smell of lavender, with white roads of chalk.</summary>
    public static readonly Biome Lavender = new("Lavender")
    {
        Colours = new GroundColours
        {
            Grass = 0xA9B86A, GrassLight = 0xC6CC80, GrassDark = 0x8AA25E,
            Road = 0xE6DAC4, RoadLight = 0xF2EADA, RoadEdge = 0xB49C80, Shore = 0xF6DDA4,
        },
        Light = new Light
        {
            Sun = Vector3.Normalize(new Vector3(0.7f, 1, 0.1f)), SunColour = new(1.14f, 0.96f, 0.74f), Sky = new(0.46f, 0.46f, 0.68f),
            Haze = new(0.80f, 0.76f, 0.88f),
        },
        Cliff = 0xD8C8B0,
        Trees = [Trees.Poplar, Trees.StonePine, Trees.Poplar],
        Stones = [Stones.Chalk, Stones.Boulder],
        Pebbles = Stones.Pebbles,
        Bush = Undergrowth.Bush,
        Crag = Stones.ChalkCrag,
        Tuft = Undergrowth.StrawTuft,
        Flowers = Undergrowth.Bluebells,
        Forest = 0.7f,
        Fields = [[Crops.Lavender], [Crops.Lavender], [Crops.Wheat]],
        Sights = [Landmarks.Barn, CampLife.Well, Goods.Cart],
    };

    /// <summary>A cold evening in the pumpkin fields, when faces begin to glow.</summary>
    public static readonly Biome Twilight = new("Twilight")
    {
        Colours = new GroundColours
        {
            Grass = 0x5F8A70, GrassLight = 0x7AA37E, GrassDark = 0x4A7068,
            Road = 0x9C8C80, RoadLight = 0xB4A294, RoadEdge = 0x584A52, Shore = 0xC8B8B0, Shallow = new(0.40f, 0.66f, 0.78f), Deep = new(0.10f, 0.26f, 0.48f),
        },
        Light = new Light
        {
            Sun = Vector3.Normalize(new Vector3(-1, 0.85f, 0.2f)), SunColour = new(1.16f, 0.72f, 0.50f), Sky = new(0.38f, 0.42f, 0.72f),
            Ground = new(0.28f, 0.24f, 0.40f),
            Rim = new(0.80f, 0.50f, 0.42f), Haze = new(0.56f, 0.48f, 0.66f), LightTint = new(1.03f, 0.99f, 1.0f), Exposure = 1.0f,
        },
        Cliff = 0x7A6478,
        Trees = [Trees.DarkPine, Trees.OrangeMaple, Trees.GoldenOak],
        Stones = [Stones.Boulder, Stones.Slab],
        Pebbles = Litter.Leaves,
        Bush = Undergrowth.AutumnBush,
        Crag = Stones.Crag,
        Tuft = Undergrowth.Tuft,
        Flowers = Undergrowth.Mushrooms,
        BetweenWheels = 0.45f,
        Fields = [[Crops.Pumpkins], [Crops.Cabbages, Crops.Pumpkins]],
        Sights = [Landmarks.Barn, CampLife.StreetLamp, Goods.Haystack],
    };

    /// <summary>The old forest: deep green, mushrooms, and little light on the ground.</summary>
    public static readonly Biome OldForest = new("OldForest")
    {
        Colours = new GroundColours
        {
            Grass = 0x4E8E4C, GrassLight = 0x6CAA52, GrassDark = 0x37704A,
            Road = 0xA07E5C, RoadLight = 0xB59472, RoadEdge = 0x5E4630, Shore = 0xC8BC8A, Shallow = new(0.42f, 0.82f, 0.68f), Deep = new(0.06f, 0.36f, 0.42f),
        },
        Light = new Light
        {
            Sun = Vector3.Normalize(new Vector3(-0.4f, 1, -0.55f)), SunColour = new(1.10f, 0.98f, 0.62f), Sky = new(0.36f, 0.50f, 0.56f),
            Haze = new(0.42f, 0.62f, 0.56f),
        },
        Cliff = 0x7C7A62,
        Trees = [Trees.DarkPine, Trees.Oak, Trees.Pine],
        Stones = [Stones.Slab, Stones.Boulder],
        Pebbles = Stones.Pebbles,
        Bush = Undergrowth.Bush,
        Crag = Stones.Crag,
        Tuft = Undergrowth.Tuft,
        Flowers = Undergrowth.Mushrooms,
        Forest = 1.7f,
        Sights = [Landmarks.StoneCircle, Landmarks.LogCabin, CampLife.Tent],
    };
}
