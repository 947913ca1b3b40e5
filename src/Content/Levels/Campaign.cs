namespace Content;

/// <summary>All levels, in the order in which they are played.</summary>
public static class Campaign
{
    private const int LevelsThatTeach = 2;

    /// <summary>What comes behind them is met again and again, in mixed order, when all are done.</summary>
    private const int LevelsThatComeOnce = 15;

    private static readonly LevelPlan[] handmade =
    [
        Levels.Meadow01, Levels.Meadow02, Levels.Meadow03, Levels.Meadow04, Levels.Meadow05,
        Levels.Snow01, Levels.Snow02, Levels.Snow03, Levels.Snow04, Levels.Snow05,
        Levels.Dunes01, Levels.Dunes02, Levels.Dunes03, Levels.Dunes04, Levels.Dunes05,
        Levels.MeadowWild01, Levels.SnowWild01, Levels.DunesWild01, Levels.Graveyard, Levels.TempleRoad,
        Levels.MeadowWild02, Levels.WinterMill, Levels.SnowWild02, Levels.Beachhead, Levels.IceFortress,
        Levels.DunesWild02, Levels.BlossomRun, Levels.SaltConvoy, Levels.Giants, Levels.LastValley,
    ];

    /// <summary>The combat power that each of them recommends: a little less than a player has who spends what he earns.</summary>
    private static readonly int[] powers =
    [
        0, 0, 205, 270, 370, 450, 530, 660, 750, 870, 930, 1020, 1100, 1230, 1290,
        1365, 1470, 1590, 1680, 1760, 1830, 1890, 1940, 1985, 2030, 2090, 2145, 2200, 2260, 2320,
    ];

    private static readonly LevelPlan[] farm = [Levels.Farm01, Levels.Farm02, Levels.Farm03];

    private static readonly LevelPlan[] all = [.. handmade, .. farm];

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

    /// <summary>Where some waves are stronger. The first levels teach, and behind the fifteenth later waves are much larger anyway.</summary>
    public static List<LevelRemoteInfo> StrongLevels =>
    [
        .. handmade[LevelsThatTeach..LevelsThatComeOnce].Select(static level =>
            new LevelRemoteInfo { levelPath = level.Path, enemyStatsCoefficientsByWaves = Difficulty.FromWaveToWave }),
        .. handmade[LevelsThatComeOnce..].Select(static level =>
            new LevelRemoteInfo { levelPath = level.Path, enemyStatsCoefficientsByWaves = Difficulty.InAll(level.Waves.Length, level.Toughness) }),
    ];

    public static LevelPathList Pool => new() { levels = [.. handmade[LevelsThatComeOnce..].Select(static level => new LevelPath { path = level.Path })] };

    public static List<FarmModeLevelRemoteInfo> Farm => [.. farm.Select(static level => new FarmModeLevelRemoteInfo { levelPath = level.Path })];
}
