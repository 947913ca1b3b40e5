using static Content.Barriers;
using static Content.CampLife;
using static Content.Goods;
using static Content.Landmarks;

namespace Content;

public static partial class Lands
{
    public static readonly LandPlan Farm01 = new("Farm01", Maps.Road, Biomes.Harvest)
    {
        Seed = 71,
        Plots = [new(-8.6f, 8, 4, 5.4f, 6, Crops.Wheat), new(11.4f, 18.6f, 3.6f, 6, -8, Crops.Wheat)],
        Weather = WeatherEffects.Pollen,
        Things = [new(Scarecrow, -5.6f, 16, 180, 0.95f, 2.9f), new(Fence, -5.2f, 11.9f, 8), new(Fence, -8.2f, 11.6f, 4), new(Cart, 8.4f, 15.2f, 100),
            new(Haystack, 10.6f, 13.6f), new(Well, 8.2f, 5, 30)],
    };

    public static readonly LandPlan Farm02 = new("Farm02", Maps.Fork, Biomes.Autumn)
    {
        Seed = 78,
        Plots = [new(-7.4f, 8.6f, 3.4f, 4.6f, 0, Crops.Pumpkins), new(7.6f, 5, 3.2f, 4.4f, 0, Crops.Cabbages)],
        Weather = WeatherEffects.FallingLeaves,
        Things = [new(GiantPumpkin, -6.3f, 16.4f, 170, 0.95f), new(Fence, -8.6f, 12, 20), new(Haystack, 8.4f, 17.4f), new(Haystack, 10, 16.2f, 30, 0.8f),
            new(Fence, 8, 13, -24), new(Sacks, 6.6f, 8.4f, 20), new(Barn, 0.4f, 41, 180)],
    };

    public static readonly LandPlan Farm03 = new("Farm03", Maps.Snake, Biomes.Summer)
    {
        Seed = 86,
        Lakes = [new(10.4f, 34.5f, 3.8f, 1.2f)],
        Meadows = [new(-5, 24.5f, 2.5f), new(8, 8, 3)],
        Weather = WeatherEffects.FallingLeaves,
        Things = [new(TreeHouse, -5.4f, 20.6f, 165, 0.95f, 2.2f), new(Campfire, -3.6f, 18.8f), new(Trunk, -4.4f, 17.2f, 100), new(Fence, 7.4f, 9.6f, 74),
            new(Signpost, 4.2f, 8.6f, 180), new(Scarecrow, 10.8f, 14, 190, 0.7f, 2.4f)],
    };
}
