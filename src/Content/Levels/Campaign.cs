namespace Content;

/// <summary>All levels, in the order in which they are played.</summary>
public static class Campaign
{
    private const int LevelsThatTeach = 2;

    private static readonly LevelPlan[] handmade =
    [
        Levels.Meadow01, Levels.Meadow02, Levels.Meadow03, Levels.Meadow04, Levels.Meadow05,
        Levels.Snow01, Levels.Snow02, Levels.Snow03, Levels.Snow04, Levels.Snow05,
        Levels.Dunes01, Levels.Dunes02, Levels.Dunes03, Levels.Dunes04, Levels.Dunes05,
    ];

    /// <summary>The combat power that each of them recommends: a little less than a player has who spends what he earns.</summary>
    private static readonly int[] powers = [0, 0, 205, 270, 370, 450, 530, 660, 750, 870, 930, 1020, 1100, 1230, 1290];

    /// <summary>Come in mixed order when the others are done.</summary>
    private static readonly LevelPlan[] pool = [Levels.MeadowWild01, Levels.MeadowWild02, Levels.SnowWild01, Levels.SnowWild02, Levels.DunesWild01, Levels.DunesWild02];

    private static readonly LevelPlan[] farm = [Levels.Farm01, Levels.Farm02, Levels.Farm03];

    private static readonly LevelPlan[] all = [.. handmade, .. pool, .. farm];

    public static readonly Template<SaveBaseLevel>[] Templates = [.. all.Select(static level => level.ToTemplate())];

    public static readonly Template<LevelPreview>[] Previews = [.. all.Select(Diorama.Of)];

    public static readonly LevelsInfo Infos = new() { levelInfos = all.ToDictionary(static level => level.Path, static level => level.Info) };

    /// <summary>Where the player can come to fight.</summary>
    public static IEnumerable<Biome> Biomes => all.Select(static level => level.Land.Biome).Distinct();

    /// <summary>Where the next battle will be.</summary>
    public static Biome NextBiome => Find(LevelsSequence.GetCurrentLevelPath())?.Land.Biome ?? handmade[0].Land.Biome;

    public static List<string> Paths => [.. all.Select(static level => level.Path)];

    public static LevelPlan? Find(string path) => Array.Find(all, level => level.Path == path);

    public static PregeneratedLevelPathList Handmade =>
        new() { levels = [.. handmade.Zip(powers, static (level, power) => new PregeneratedLevelPath { path = level.Path, requiredCombatPower = power })] };

    /// <summary>Where later waves are stronger. The first levels teach, and in the pool they are much larger anyway.</summary>
    public static List<LevelRemoteInfo> RisingLevels =>
    [
        .. handmade[LevelsThatTeach..].Select(static level =>
            new LevelRemoteInfo { levelPath = level.Path, enemyStatsCoefficientsByWaves = Difficulty.FromWaveToWave }),
    ];

    public static LevelPathList Pool => new() { levels = [.. pool.Select(static level => new LevelPath { path = level.Path })] };

    public static List<FarmModeLevelRemoteInfo> Farm => [.. farm.Select(static level => new FarmModeLevelRemoteInfo { levelPath = level.Path })];
}
