namespace Content;

/// <summary>All levels, in the order in which they are played.</summary>
public static class Campaign
{
    /// <summary>With the combat power that each recommends.</summary>
    private static readonly (LevelPlan Level, int Power)[] handmade = [(Levels.Meadow01, 0)];

    /// <summary>Come in mixed order when the others are done.</summary>
    private static readonly LevelPlan[] pool = [];

    private static readonly LevelPlan[] farm = [];

    private static readonly LevelPlan[] all = [.. handmade.Select(static entry => entry.Level), .. pool, .. farm];

    public static readonly Template<SaveBaseLevel>[] Templates = [.. all.Select(static level => level.ToTemplate())];

    public static readonly LevelsInfo Infos = new() { levelInfos = all.ToDictionary(static level => level.Path, static level => level.Info) };

    public static LevelPlan? Find(string path) => Array.Find(all, level => level.Path == path);

    public static PregeneratedLevelPathList Handmade =>
        new() { levels = [.. handmade.Select(static entry => new PregeneratedLevelPath { path = entry.Level.Path, requiredCombatPower = entry.Power })] };

    public static LevelPathList Pool => new() { levels = [.. pool.Select(static level => new LevelPath { path = level.Path })] };

    public static List<FarmModeLevelRemoteInfo> Farm => [.. farm.Select(static level => new FarmModeLevelRemoteInfo { levelPath = level.Path })];
}
