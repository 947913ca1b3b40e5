namespace Content;

public static partial class Biomes
{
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
        Roads = RoadSurface.Packed,
        BetweenWheels = 0.4f,
        Grass = 0.35f,
        Forest = 1.4f,
        Sights = [Landmarks.LogCabin, SeasonalProps.Snowman, SeasonalProps.Sled],
    };

    /// <summary>Blue snow round swept cobbles in the evening, when the lamps are lit.</summary>
    public static readonly Biome WinterEvening = Winter with
    {
        Name = "WinterEvening",
        Colours = Winter.Colours with
        {
            Grass = 0xC9D2EE, GrassLight = 0xDEE2F6, GrassDark = 0xA9B6E0,
            Road = 0xA99CB0, RoadLight = 0xC0B4C6, RoadEdge = 0x7C7392, Shallow = new(0.36f, 0.56f, 0.78f), Deep = new(0.08f, 0.20f, 0.42f), Frozen = 0,
        },
        Light = Winter.Light with
        {
            Sun = Vector3.Normalize(new Vector3(-1.0f, 0.75f, 0.15f)), SunColour = new(1.12f, 0.74f, 0.56f), Sky = new(0.40f, 0.50f, 0.76f),
            Ground = new(0.30f, 0.32f, 0.50f), Rim = new(0.74f, 0.52f, 0.50f), Haze = new(0.60f, 0.62f, 0.82f), LightTint = new(1.03f, 0.99f, 1.0f),
        },
        Trees = [Trees.SnowPineBlue, Trees.SnowPine, Trees.SnowPineBlue],
        Roads = RoadSurface.Cobbles,
        BetweenWheels = 0,
        Sights = [Landmarks.LogCabin, CampLife.StreetLamp, SeasonalProps.Snowman],
    };

    /// <summary>A bare shore of blue ice. Somebody has laid boards, or nobody could stand.</summary>
    public static readonly Biome Ice = Winter with
    {
        Name = "Ice",
        Colours = Winter.Colours with
        {
            Grass = 0xCFE9F4, GrassLight = 0xE8F7FC, GrassDark = 0xA6D4EA,
            Road = 0xB49478, RoadLight = 0xCBAC90, RoadEdge = 0x7C7482, Shore = 0xC6EAF6, Shallow = new(0.70f, 0.97f, 1.0f), Deep = new(0.22f, 0.66f, 0.90f),
        },
        Light = Winter.Light with { SunColour = new(0.98f, 0.94f, 0.84f), Sky = new(0.44f, 0.60f, 0.80f), Haze = new(0.70f, 0.88f, 0.96f) },
        Trees = [Trees.SnowBare, Trees.SnowPineBlue, Trees.SnowBare],
        Roads = RoadSurface.Planks,
        BetweenWheels = 0,
        Forest = 0.45f,
        Sights = [Landmarks.IceCrystals, SeasonalProps.IceBlocks, Landmarks.FrozenShip],
    };
}
