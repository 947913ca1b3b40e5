namespace Game.Tests;

public class DifficultyTests : DataTest
{
    private static float Health(bool isBoss = false) => EnemyDifficultyCoefficientController.GetEnemyStatsCoefficient(isBoss).healthCoefficient;

    /// <summary>Lost: 1, 0.9, 0.8. Won: 1, 1.1, 1.2, 1.3. The win that makes up for a defeat does not count.</summary>
    [Theory]
    [InlineData("L", -1, 0.9f)]
    [InlineData("LLL", -2, 0.8f)]
    [InlineData("LLLW", -2, 0.8f)]
    [InlineData("LLLWW", -1, 0.9f)]
    [InlineData("WWWWW", 3, 1.3f)]
    [InlineData("WWL", 1, 1.1f)]
    public void EnemiesFollowThePlayersLuck(string ends, int range, float health)
    {
        Column.Prepare(Column.Wave(Column.Entry()));
        Config.dynamic_enemy_stats_coefficients = QanJson.ToJson(new DynamicCoefficients
        {
            coefficientsByLevelFail = [Luck(1), Luck(0.9f), Luck(0.8f)], coefficientsByLevelVictory = [Luck(1), Luck(1.1f), Luck(1.2f), Luck(1.3f)],
        });
        EnemyDifficultyCoefficientController.SetupCoefficients(null);
        foreach (var end in ends)
        {
            if (end == 'W')
                ProgressManager.LastCompletedLevel++;
            Column.End(end == 'W');
        }
        EnemyDifficultyCoefficientController.SetupCoefficients(null);
        Assert.Equal((range, health, health / 2), (SaveManager.SavedLevelFinishRange, Health(), Health(isBoss: true)));
        var (store, streaks) = (App.Store, Config.dynamic_enemy_stats_coefficients);
        NewGame(store);
        Config.dynamic_enemy_stats_coefficients = streaks;
        Column.Place(Column.Wave(Column.Entry()));
        EnemyDifficultyCoefficientController.SetupCoefficients(null);
        Assert.Equal(health, Health());
    }

    [Fact]
    public void ASingleEntryForWinsIsTheirOwn()
    {
        Column.Prepare(Column.Wave(Column.Entry()));
        Config.dynamic_enemy_stats_coefficients = QanJson.ToJson(new DynamicCoefficients
        {
            coefficientsByLevelFail = [Luck(1), Luck(0.9f)], coefficientsByLevelVictory = [Luck(1.5f)],
        });
        EnemyDifficultyCoefficientController.SetupCoefficients(null);
        ProgressManager.LastCompletedLevel++;
        Column.End(true);
        EnemyDifficultyCoefficientController.SetupCoefficients(null);
        Assert.Equal((0, 1.5f), (SaveManager.SavedLevelFinishRange, Health()));
    }

    /// <summary>Everything else that counts, one after the other.</summary>
    [Fact]
    public void EachReasonIsAFactor()
    {
        var waves = Column.Prepare([.. Enumerable.Range(0, 4).Select(static _ => Column.Wave(Column.Entry()))]);
        var byLevel = new Dictionary<int, EnemyStatsCoefficient> { [0] = Tough(50), [1] = Tough(2), [5] = Tough(3), [10] = Tough(100) };
        Config.level_additional_enemy_stats_coefficient = QanJson.ToJson(byLevel);
        var level = new LevelRemoteInfo
        {
            regularEnemyStatsCoefficient = Tough(10), bossEnemyStatsCoefficient = Tough(20),
            enemyStatsCoefficientsByWatchedChests = [Tough(5), Tough(7)],
            enemyStatsCoefficientsByWaves = [Tough(1), Tough(11), new() { speedCoefficient = 0, healthCoefficient = 9 }],
        };
        LevelManager.CurrentLevelSavedInfo = new LevelSavedInfo();
        ProgressManager.LastCompletedLevel = 3;
        EnemyDifficultyCoefficientController.SetupCoefficients(level);
        Assert.Equal((20, 40), (Health(), Health(isBoss: true)));

        ProgressManager.LastCompletedLevel = 4;
        LevelManager.CurrentLevelSavedInfo.rewardedSteelChestsWatchedCount = 9;
        EnemyDifficultyCoefficientController.SetupCoefficients(level);
        Assert.Equal(10 * 3 * 7, Health());

        foreach (var wave in (int[])[11, 1, 1]) // the third entry is of no use, and there is no fourth
        {
            waves.ForceStartWave();
            Field.Run(0.1f);
            Column.KillAll(waves);
            Field.Run(0.1f);
            Assert.Equal(10 * 3 * 7 * wave, Health());
        }
        Assert.Equal(10, level.regularEnemyStatsCoefficient.healthCoefficient);
        EnemyDifficultyCoefficientController.SetupCoefficients(null);
        Assert.Equal(3, Health());
    }

    private static DynamicCoefficient Luck(float health) => new() { enemyStatsCoefficient = Tough(health), bossStatsCoefficient = Tough(health / 2) };

    private static EnemyStatsCoefficient Tough(float health) => new() { healthCoefficient = health };
}
