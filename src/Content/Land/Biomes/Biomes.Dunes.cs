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
        Sights = [CampLife.RedTent, Landmarks.RockArch, SeasonalProps.Ribs, Landmarks.OilPump],
    };

    /// <summary>Red rock and dry shade.</summary>
    public static readonly Biome Canyon = Desert with
    {
        Name = "Canyon",
        Colours = Desert.Colours with
        {
            Grass = 0xC49A78, GrassLight = 0xD8B48E, GrassDark = 0xA6826E,
            Road = 0xE6C39A, RoadLight = 0xF1D6B4, RoadEdge = 0x8A5A48, Shore = 0xF0C48C,
        },
        Light = Desert.Light with { SunColour = new(1.24f, 0.94f, 0.68f), Sky = new(0.46f, 0.42f, 0.62f), Haze = new(0.90f, 0.66f, 0.54f) },
        Cliff = 0x8A6072,
        Stones = [Stones.OchreBoulder, Stones.OchreSlab],
        Pebbles = Stones.OchrePebbles,
        Bush = Undergrowth.OchreBush,
        Crag = Stones.OchreCrag,
        Trees = [DesertPlants.BarrelCactus, DesertPlants.Saguaro, DesertPlants.Acacia],
        Forest = 0.5f,
        Sights = [CampLife.RedTent, Landmarks.RockArch, SeasonalProps.Skull, SeasonalProps.Pillar],
    };

    /// <summary>A white lake bed under a hard sun, with pools that nobody can drink from.</summary>
    public static readonly Biome Salt = Desert with
    {
        Name = "Salt",
        Colours = Desert.Colours with
        {
            Grass = 0xEFE6E2, GrassLight = 0xFBF7F3, GrassDark = 0xE2C9C6,
            Road = 0xC99F86, RoadLight = 0xDBB59C, RoadEdge = 0xA87866, Shore = 0xFFFFFF, Shallow = new(0.40f, 0.96f, 0.90f), Deep = new(0.02f, 0.60f, 0.74f),
        },
        Light = Desert.Light with
        {
            Sun = Vector3.Normalize(new Vector3(0.5f, 1, -0.3f)), SunColour = new(1.02f, 0.92f, 0.78f), Sky = new(0.46f, 0.52f, 0.68f),
            Ground = new(0.42f, 0.36f, 0.34f),
            Haze = new(0.94f, 0.90f, 0.90f), LightTint = new(1.01f, 1.0f, 1.0f), Exposure = 0.86f,
        },
        Cliff = 0xC9A09A,
        Trees = [DesertPlants.BarrelCactus, DesertPlants.Acacia, DesertPlants.Palm],
        Stones = [Stones.SaltBoulder],
        Pebbles = Stones.SaltPebbles,
        Bush = Undergrowth.SaltBush,
        Crag = Stones.SaltCrag,
        Roads = RoadSurface.Packed,
        BetweenWheels = 0.45f,
        Grass = 0.15f,
        Forest = 0.35f,
        Sights = [SeasonalProps.Ribs, SeasonalProps.Skull, Landmarks.RockArch],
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
        Sights = [CampLife.RedTent, SeasonalProps.Pillar, Landmarks.Temple, SeasonalProps.Pots],
    };
}
