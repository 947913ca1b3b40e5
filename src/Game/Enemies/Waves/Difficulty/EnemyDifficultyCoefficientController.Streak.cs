namespace Game;

/// <summary>Who loses meets weaker enemies in the next level, and who wins stronger ones, step by step.</summary>
public static partial class EnemyDifficultyCoefficientController
{
    /// <summary>Null until a level has ended since the game was started.</summary>
    private static EnemyStatsCoefficient? dynamicEnemyStatsCoefficient, dynamicBossStatsCoefficient;

    private static void CalculateDynamicStatsCoefficients(bool isVictory)
    {
        var settings = AbTestController.DynamicCoefficientsByLevelEnd;
        if (settings.coefficientsByLevelFail is not { Count: > 0 } afterLosses || settings.coefficientsByLevelVictory is not { Count: > 0 } afterWins)
            return;
        var range = SaveManager.SavedLevelFinishRange + Step(isVictory);
        var entries = range < 1 ? afterLosses : afterWins;
        var index = Math.Min(Math.Abs(range), entries.Count - 1);
        dynamicEnemyStatsCoefficient = entries[index].enemyStatsCoefficient;
        dynamicBossStatsCoefficient = entries[index].bossStatsCoefficient;
        SaveManager.SavedLevelFinishRange = range < 1 ? -index : index;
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
