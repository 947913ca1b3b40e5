namespace Game;

/// <summary>Which level comes next, and what it takes.</summary>
public static class LevelsSequence
{
    private static PregeneratedLevelPathList? levelPrefabPaths;

    static LevelsSequence() => Caches.AtClear(static () => levelPrefabPaths = null);

    public static PregeneratedLevelPathList? LevelPrefabPathList => levelPrefabPaths ??= AbTestController.PregeneratedLevelPaths;
    public static int LevelsCount => LevelPrefabPathList?.levels?.Count ?? 0;

    /// <summary>Empty where there is none.</summary>
    public static string GetPathByLevelIndex(int levelIndex, out bool isRandom)
    {
        isRandom = levelIndex >= LevelsCount;
        if (!isRandom)
            return LevelPrefabPathList![levelIndex].path;
        var pool = AbTestController.PregeneratedRandomLevelPaths?.levels;
        return pool is null or [] ? "" : pool[(levelIndex - LevelsCount) % pool.Count].path;
    }

    public static string GetCurrentLevelPath() => GetPathByLevelIndex(ProgressManager.LastCompletedLevel, out _);

    public static int GetCurrentLevelCombatPower() =>
        ProgressManager.LastCompletedLevel < LevelsCount
            ? LevelPrefabPathList![ProgressManager.LastCompletedLevel].requiredCombatPower + SaveManager.AddedCombatPower : SaveManager.LevelCombatPower;
}
