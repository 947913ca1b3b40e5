using static Content.Barriers;
using static Content.CampLife;
using static Content.Goods;
using static Content.Landmarks;

namespace Content;

/// <summary>The land of each level, with the one thing by which players remember it.</summary>
public static partial class Lands
{
    public static readonly LandPlan Meadow01 = new("Meadow01", Maps.Road, Biomes.Summer)
    {
        Seed = 3,
        Paths = [new(1.3f, new(-5.2f, 15.2f), new(-2.4f, 16.2f), new(2.5f, 16.4f))],
        Rises = [new(-13, 34, 5, 2), new(13.5f, 30, 5)],
        Meadows = [new(-7, 9, 3), new(9, 33, 3.5f), new(-4, 40, 3)],
        Weather = WeatherEffects.Pollen,
        Things =
        [
            new(Windmill, -5.6f, 16.4f, 150), new(Cart, -5.4f, 13.4f, 70), new(Haystack, -8.4f, 14.6f), new(Haystack, -8.4f, 18.4f, 40, 0.8f),
            new(Fence, 7.4f, 14.9f, 12), new(Fence, 10.3f, 14.4f, 8), new(Signpost, 4.4f, 8.6f, 190), new(Trunk, 6.8f, 25.2f, 40), new(Well, 7, 5.6f, 20),
        ],
    };

    public static readonly LandPlan Meadow02 = new("Meadow02", Maps.Fork with
    {
        Lanes = [[new(-9, 48), new(-7.4f, 34), new(0, 22), new(-1, 13), new(0, 3)], [new(9, 48), new(9, 36), new(0, 22), new(-1, 13), new(0, 3)]],
        Spots = [new(-4.3f, 12), new(3.5f, 15), new(-4, 21.5f), new(-1, 30), new(5, 23), new(-10, 30.5f), new(10.5f, 31)],
    }, Biomes.Autumn)
    {
        Seed = 11,
        RoadWidth = 3.4f,
        Crops = [new(Crops.Pumpkins, 7.6f, 6.4f, 3.2f, 5.2f, 12), new(Crops.Pumpkins, 0.4f, 33.5f, 2.6f, 3.4f)],
        Rises = [new(-8.6f, 16.4f, 2.9f), new(0, 41, 4, 2), new(14, 38, 4, 2)],
        Meadows = [new(7, 11, 3), new(-7, 9, 2.5f)],
        Weather = WeatherEffects.FallingLeaves,
        Things =
        [
            new(RuinedTower, 6.9f, 18.9f, 200, 0.9f, 2.3f), new(StoneWall, 6.4f, 11.6f, -35), new(StoneWall, -9, 12, 24), new(StoneWall, -6.3f, 10.9f, 16),
            new(Tent, -8.6f, 16.4f, 150),
            new(Campfire, -5.7f, 16.6f), new(Trunk, -1, 36.5f, 70), new(Crate, -8.9f, 7, 20), new(Barrel, -9.6f, 7.8f, 0),
            new(LoneTrees.RedMaple, 4.4f, 19.2f, 40), new(LoneTrees.GoldenOak, 6.9f, 12.9f, 100, 0.9f), new(LoneTrees.GoldenOak, -8.7f, 9.4f, 0, 0.9f),
            new(LoneTrees.RedMaple, -6.8f, 18.8f, 0, 1.1f), new(LoneTrees.GoldenOak, 1.9f, 28.6f, 70),
        ],
    };

    public static readonly LandPlan Meadow03 = new("Meadow03", Maps.Snake, Biomes.Harvest)
    {
        Seed = 6,
        Crops =
        [
            new(Crops.Wheat, 7.2f, 9.4f, 4.4f, 4.6f, -6), new(Crops.Sunflowers, 8, 17.6f, 3.4f, 5, 8), new(Crops.Wheat, 4.6f, 34.6f, 3.4f, 5, 30),
            new(Crops.Sunflowers, 10.6f, 31, 3.4f, 6),
        ],
        Rivers = [new(3.0f, new(-26, 24), new(-13, 21), new(-8.5f, 16.5f), new(-10.5f, 9), new(-9, 1), new(-13, -20))],
        Rises = [new(10, 34, 4.5f, 2)],
        Meadows = [new(7.5f, 12, 3), new(-4, 23, 2.5f)],
        Weather = WeatherEffects.Pollen,
        Things =
        [
            new(Watermill, -6.9f, 18.9f, 180), new(Sacks, -4.6f, 20.2f, 30), new(Cart, -4.6f, 16.9f, 110), new(Fence, 6.9f, 3.4f, 6),
            new(Haystack, -6.6f, 30.6f), new(Haystack, -8, 31.8f, 50, 0.8f),
            new(Signpost, 4, 8.8f, 170), new(Scarecrow, 5.6f, 19.2f, 200, 0.6f, 1),
            new(LoneTrees.Apple, -5.9f, 13.4f, 0, 0.9f), new(LoneTrees.Poplar, -1.6f, 20.6f), new(LoneTrees.Poplar, -2.6f, 22.2f, 50, 0.9f),
        ],
    };

    public static readonly LandPlan Meadow04 = new("Meadow04", Maps.Pincer with
    {
        Lanes =
        [
            [new(-8, 48), new(-8.8f, 39), new(-7.2f, 28), new(-7.6f, 19), new(-1.5f, 3)],
            [new(8, 48), new(7.4f, 39), new(8.2f, 32), new(7.5f, 23), new(7.8f, 18), new(1.5f, 3)],
        ],
    }, Biomes.Spring)
    {
        Seed = 14,
        Crops = [new(Undergrowth.Tulips, 0.4f, 21.6f, 3.2f, 3.6f), new(Undergrowth.Tulips, 0.4f, 30.6f, 3.4f, 4.6f)],
        Lakes = [new(0.4f, 42.5f, 3, 1.3f)],
        Paths = [new(1.4f, new(13, 7), new(8.6f, 8), new(5, 10))],
        Rises = [new(-13.5f, 10, 3.6f)],
        Meadows = [new(0.5f, 27, 3), new(11, 5, 3)],
        Weather = WeatherEffects.FallingPetals,
        Things =
        [
            new(Barn, 9.6f, 10.6f, 215, 0.85f, 2.4f), new(Haystack, 8.2f, 7.4f), new(Haystack, 9.8f, 6.6f, 50, 0.8f), new(Fence, -9.4f, 9.2f, -60),
            new(Fence, -8, 6.5f, -66), new(Cart, -7.3f, 3.8f, 30),
            new(Signpost, 0, 18.4f, 180), new(Sacks, 11.4f, 14.4f, 70),
            new(LoneTrees.Cherry, -1.9f, 18.6f), new(LoneTrees.PaleCherry, 2.6f, 23.6f, 60, 0.9f), new(LoneTrees.Cherry, -2.2f, 28.9f, 100, 1.1f),
            new(LoneTrees.PaleCherry, 0.9f, 27, 20, 0.9f), new(LoneTrees.Cherry, -5.9f, 7.2f),
        ],
    };

    public static readonly LandPlan Meadow05 = new("Meadow05", Maps.Delta, Biomes.Coast)
    {
        Seed = 21,
        RoadWidth = 4.2f,
        Lakes = [new(16.3f, 9, 6.2f, 2.1f)],
        Rivers = [new(2.6f, new(16, 36), new(5, 38.5f), new(-5, 37), new(-17, 40), new(-30, 38))],
        Meadows = [new(7, 6, 2.5f), new(-12, 13, 3)],
        Weather = WeatherEffects.Pollen,
        Things =
        [
            new(Lighthouse, 7.7f, 8.2f, 200, 0.9f, 1.9f), new(StoneWall, -10.3f, 14.5f, 20), new(StoneWall, -7.8f, 6, -30), new(Barrel, 9.2f, 11),
            new(Crate, 9.9f, 10.4f, 30), new(Crate, 6.4f, 5.6f, 10),
            new(Tent, -12, 9.5f, 120), new(Campfire, -10.2f, 8.4f), new(Trunk, 1.8f, 24, 60),
            new(LoneTrees.StonePine, 3.9f, 23.4f, 0, 1.1f), new(LoneTrees.StonePine, 1.4f, 20.2f, 80, 0.9f), new(LoneTrees.StonePine, -6.6f, 7.7f, 40),
        ],
    };

    public static readonly LandPlan MeadowWild01 = new("MeadowWild01", Maps.Fork, Biomes.Autumn)
    {
        Seed = 32,
        Rises = [new(0.5f, 41, 5.2f), new(13, 18, 4, 2)],
        Meadows = [new(0, 41, 5), new(8, 9, 3)],
        Weather = WeatherEffects.Pollen,
        Things = [new(StoneCircle, -7.6f, 16.4f, 30, 0.75f, 2.7f), new(RuinedTower, 0.5f, 41, 150, Room: 2), new(StoneWall, -7.5f, 11, 30),
            new(Campfire, -7.8f, 8), new(Trunk, -6.6f, 7, 110)],
    };

    public static readonly LandPlan MeadowWild02 = new("MeadowWild02", Maps.Snake, Biomes.Summer)
    {
        Seed = 45,
        Lakes = [new(10.5f, 35, 4, 1.2f)],
        Meadows = [new(-7, 21, 4.5f), new(8, 9, 3)],
        Weather = WeatherEffects.Pollen,
        Things =
        [
            new(Balloon, -5.8f, 20.6f, 0, 1, 1.4f), new(Crate, -4.2f, 19.4f, 25), new(Sacks, -7.8f, 19, 40), new(Tent, -8.8f, 22.6f, 130),
            new(Fence, 7.4f, 9, 76), new(Fence, 8, 6, 82), new(Well, 9.8f, 12),
        ],
    };
}
