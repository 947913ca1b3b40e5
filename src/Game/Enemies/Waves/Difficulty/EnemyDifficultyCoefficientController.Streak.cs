namespace Game;

/// <summary>Who loses meets weaker enemies in the next level, and who wins stronger ones, step by step.</summary>
public static partial class EnemyDifficultyCoefficientController
{
    /// <summary>Null while the player has neither won nor lost in a row.</summary>
    private static EnemyStatsCoefficient? dynamicEnemyStatsCoefficient, dynamicBossStatsCoefficient;

    private static void CalculateDynamicStatsCoefficients(bool isVictory)
    {
        if (HasStreaks)
            SaveManager.SavedLevelFinishRange = FollowStreak(SaveManager.SavedLevelFinishRange + Step(isVictory));
    }

    private static bool HasStreaks =>
        AbTestController.DynamicCoefficientsByLevelEnd is { coefficientsByLevelFail.Count: > 0, coefficientsByLevelVictory.Count: > 0 };

    /// <summary>After a start of the game the enemies are as strong as before it.</summary>
    private static void RememberStreak()
    {
        if (dynamicEnemyStatsCoefficient is null && HasStreaks && SaveManager.SavedLevelFinishRange is not 0 and var range)
            FollowStreak(range);
    }

    /// <param name="range">levels won in a row, or lost, below 0</param>
    /// <returns>as much of it as the balance knows of</returns>
    private static int FollowStreak(int range)
    {
        var settings = AbTestController.DynamicCoefficientsByLevelEnd;
        var (afterLosses, afterWins) = (settings.coefficientsByLevelFail, settings.coefficientsByLevelVictory);
        var hasWon = range > 0;
        range = Math.Clamp(range, 1 - afterLosses.Count, afterWins.Count - 1);
        var entry = hasWon ? afterWins[range] : afterLosses[-range];
        dynamicEnemyStatsCoefficient = entry.enemyStatsCoefficient;
        dynamicBossStatsCoefficient = entry.bossStatsCoefficient;
        return range;
    }

    /// <summary>The win that makes up for a defeat changes nothing.</summary>
    private static int Step(bool isVictory)
    {
        if (isVictory)
            return SaveManager.LevelToIncreaseDifficulty < ProgressManager.LastCompletedLevel ? 1 : 0;
        SaveManager.LevelToIncreaseDifficulty = ProgressManager.CurrentLevelNumber;
        return -1;
    }
}
