namespace Content;

public static partial class Biomes
{
    public static readonly Biome Desert = new("Desert")
    {
        Weather = WeatherType.Desert,
        Colours = new GroundColours
        {
            Grass = 0xDC9F55, GrassLight = 0xE7B268, GrassDark = 0xC98945,
            Road = 0xEBCB97, RoadLight = 0xF4DDB2, RoadEdge = 0xA9683A, Shore = 0xFBE6B4,
            Shallow = new(0.45f, 0.92f, 0.84f), Deep = new(0.06f, 0.56f, 0.66f),
        },
        Light = new Light
        {
            SunColour = new(1.26f, 1.00f, 0.70f), Sky = new(0.46f, 0.47f, 0.62f), Ground = new(0.40f, 0.29f, 0.20f), Haze = new(0.93f, 0.80f, 0.64f),
            ShadowTint = new(1.0f, 0.95f, 1.04f), LightTint = new(1.04f, 1.0f, 0.95f), Exposure = 0.90f,
        },
        Cliff = 0xC97850,
        Trees = [DesertPlants.Saguaro, DesertPlants.Palm, DesertPlants.BarrelCactus, DesertPlants.Acacia],
        Stones = [Stones.SandBoulder, Stones.SandSlab],
        Pebbles = Stones.SandPebbles,
        Bush = Undergrowth.SandBush,
        Crag = Stones.SandCrag,
        Tuft = Undergrowth.SandTuft,
        Flowers = Undergrowth.DesertFlowers,
        Grass = 0.4f,
        Forest = 0.75f,
    };

    /// <summary>Red rock and dry shade.</summary>
    public static readonly Biome Canyon = Desert with
    {
        Name = "Canyon",
        Colours = Desert.Colours with
        {
            Grass = 0xB98468, GrassLight = 0xCC9A7C, GrassDark = 0x9C6850,
            Road = 0xDDB892, RoadLight = 0xEACCAA, RoadEdge = 0x8A4630, Shore = 0xF0C48C,
        },
        Light = Desert.Light with { SunColour = new(1.24f, 0.94f, 0.68f), Sky = new(0.46f, 0.42f, 0.62f), Haze = new(0.90f, 0.66f, 0.54f) },
        Cliff = 0xA84B32,
        Trees = [DesertPlants.BarrelCactus, DesertPlants.Saguaro, DesertPlants.Acacia],
        Forest = 0.5f,
    };

    /// <summary>Green round every water hole.</summary>
    public static readonly Biome Oasis = Desert with
    {
        Name = "Oasis",
        Colours = Desert.Colours with { Grass = 0xB9B458, GrassLight = 0xD0C56C, GrassDark = 0x8FA24E, RoadEdge = 0xA0723C },
        Trees = [DesertPlants.Palm, DesertPlants.Palm, DesertPlants.Acacia, DesertPlants.Saguaro],
        Bush = Undergrowth.Bush,
        Grass = 0.8f,
        Forest = 1,
    };
}
