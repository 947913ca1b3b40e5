namespace Content;

/// <summary>Seasons and regions, by the family of lands that they belong to.</summary>
public static partial class Biomes
{
    public static readonly Biome Summer = new("Summer")
    {
        Colours = new GroundColours
        {
            Grass = 0x78AE42, GrassLight = 0x95C24A, GrassDark = 0x578F3F,
            Road = 0xD6AC74, RoadLight = 0xE3C18D, RoadEdge = 0xA87645, Shore = 0xF0DCA6,
        },
        Light = new Light(),
        Cliff = 0xA98462,
        Trees = [Trees.Oak, Trees.Pine, Trees.LightOak, Trees.Birch],
        Stones = [Stones.Boulder, Stones.Slab],
        Pebbles = Stones.Pebbles,
        Bush = Undergrowth.Bush,
        Crag = Stones.Crag,
        Tuft = Undergrowth.Tuft,
        Flowers = Undergrowth.Flowers,
    };

    /// <summary>Gold and red woods under a low sun.</summary>
    public static readonly Biome Autumn = Summer with
    {
        Name = "Autumn",
        Colours = new GroundColours
        {
            Grass = 0xA6A64E, GrassLight = 0xC6B95C, GrassDark = 0x848A46,
            Road = 0xB89878, RoadLight = 0xCCB093, RoadEdge = 0x80604A, Shore = 0xE3C890,
            Shallow = new(0.52f, 0.80f, 0.78f), Deep = new(0.14f, 0.42f, 0.52f),
        },
        Light = new Light
        {
            Sun = Vector3.Normalize(new Vector3(-0.85f, 0.95f, -0.35f)), SunColour = new(1.22f, 0.92f, 0.60f), Sky = new(0.42f, 0.45f, 0.60f),
            Rim = new(0.66f, 0.48f, 0.34f), Haze = new(0.80f, 0.72f, 0.62f), LightTint = new(1.05f, 1.0f, 0.94f),
        },
        Trees = [Trees.GoldenOak, Trees.RedMaple, Trees.Pine, Trees.GoldenBirch],
        Bush = Undergrowth.CopperBush,
        Tuft = Undergrowth.DryTuft,
        Flowers = Undergrowth.Asters,
    };

    /// <summary>Late summer between wheat and sunflowers.</summary>
    public static readonly Biome Harvest = Summer with
    {
        Name = "Harvest",
        Colours = new GroundColours
        {
            Grass = 0x9DB24A, GrassLight = 0xBCC85A, GrassDark = 0x7A9A42,
            Road = 0xDFB67C, RoadLight = 0xECCB96, RoadEdge = 0xB07E4C, Shore = 0xF2DDA8,
        },
        Light = new Light { SunColour = new(1.24f, 0.98f, 0.62f), Haze = new(0.80f, 0.78f, 0.66f), LightTint = new(1.05f, 1.02f, 0.95f) },
        Trees = [Trees.Poplar, Trees.Apple, Trees.LightOak, Trees.Poplar],
        Flowers = Undergrowth.Poppies,
        Forest = 0.8f,
    };

    /// <summary>Cherries in blossom on fresh grass.</summary>
    public static readonly Biome Spring = Summer with
    {
        Name = "Spring",
        Colours = new GroundColours
        {
            Grass = 0x8CC455, GrassLight = 0xABD865, GrassDark = 0x6AAE52,
            Road = 0xC9AE8E, RoadLight = 0xDCC5A8, RoadEdge = 0x96785C, Shore = 0xEFE2BE,
        },
        Light = new Light { SunColour = new(1.10f, 0.97f, 0.78f), Sky = new(0.46f, 0.52f, 0.66f), Haze = new(0.74f, 0.80f, 0.82f) },
        Trees = [Trees.Cherry, Trees.PaleCherry, Trees.Birch, Trees.Cherry],
        Tuft = Undergrowth.FreshTuft,
        Flowers = Undergrowth.Tulips,
    };

    /// <summary>Pale sand, hard grass and pines by the sea.</summary>
    public static readonly Biome Coast = Summer with
    {
        Name = "Coast",
        Colours = new GroundColours
        {
            Grass = 0x9FBE6C, GrassLight = 0xBFD07E, GrassDark = 0x7BA662,
            Road = 0xEAD3A0, RoadLight = 0xF5E4BC, RoadEdge = 0xC3A36C, Shore = 0xFBEEC8,
            Shallow = new(0.46f, 0.92f, 0.88f), Deep = new(0.06f, 0.48f, 0.72f),
        },
        Light = new Light { SunColour = new(1.14f, 1.00f, 0.78f), Sky = new(0.44f, 0.54f, 0.70f), Haze = new(0.72f, 0.84f, 0.90f) },
        Trees = [Trees.StonePine, Trees.Pine, Trees.StonePine, Trees.LightOak],
        Bush = Undergrowth.CoastBush,
        Tuft = Undergrowth.BeachGrass,
        Flowers = Undergrowth.Thrift,
        Forest = 0.7f,
    };
}
