namespace Content;

public static class Biomes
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

    public static readonly Biome Winter = new("Winter")
    {
        Weather = WeatherType.Winter,
        Colours = new GroundColours
        {
            Grass = 0xE6EEF8, GrassLight = 0xF7FAFD, GrassDark = 0xC9DAEE,
            Road = 0xBFB2A8, RoadLight = 0xD4CAC2, RoadEdge = 0x93888C, Shore = 0xD5E4F2,
            Shallow = new(0.80f, 0.93f, 0.98f), Deep = new(0.42f, 0.70f, 0.88f), Frozen = 0.85f,
        },
        Light = new Light
        {
            SunColour = new(1.02f, 0.86f, 0.68f), Sky = new(0.44f, 0.54f, 0.76f), Ground = new(0.34f, 0.38f, 0.50f), Rim = new(0.45f, 0.52f, 0.66f),
            Haze = new(0.78f, 0.86f, 0.95f), ShadowTint = new(0.93f, 0.97f, 1.10f), LightTint = new(1.01f, 1.0f, 0.99f), Exposure = 0.92f,
        },
        Cliff = 0x8D93A8,
        Trees = [Trees.SnowPine, Trees.SnowPineBlue, Trees.SnowBare],
        Stones = [Stones.SnowBoulder, Stones.SnowSlab],
        Pebbles = Stones.SnowPebbles,
        Bush = Undergrowth.SnowBush,
        Crag = Stones.SnowCrag,
        Tuft = Undergrowth.SnowTuft,
        Flowers = Undergrowth.Snowdrops,
        Grass = 0.35f,
    };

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
}
