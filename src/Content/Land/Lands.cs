namespace Content;

/// <summary>The land of each level.</summary>
public static class Lands
{
    public static readonly LandPlan Meadow01 = new("Meadow01", Maps.Road, Biomes.Summer)
    {
        Seed = 3,
        Meadows = [new(-6, 14, 3)],
    };

    public static readonly LandPlan Snow01 = new("Snow01", Maps.Fork, Biomes.Winter) { Seed = 5, Lakes = [new(10, 16, 4, 1.4f)] };

    public static readonly LandPlan Dunes03 = new("Dunes03", Maps.Snake, Biomes.Desert) { Seed = 8, Lakes = [new(-9, 18, 4, 1.5f)] };
}
