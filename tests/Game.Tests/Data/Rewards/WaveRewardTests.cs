namespace Game.Tests;

public class WaveRewardTests : DataTest
{
    public WaveRewardTests()
    {
        Config.pregenerated_levels = """{"levels":[{"path":"A"},{"path":"B"}]}""";
        Config.pregenerated_random_levels = """{"levels":[{"path":"1"},{"path":"2"}]}""";
        Config.remote_wave_reward_settings = """
            {"isEnableWaveRewards":true,"rewardsByWave":[
            {"waveRewardInfos":[{"waveRewardInfos":[{"rewardInfo":{"packageRewardType":3,"currencyType":1,"minMaxCount":{"minValue":7,"maxValue":7}}}]},
            {"waveRewardInfos":[{"isFromIdleReward":true,"idleRewardHourMultiplier":2.5,"rewardInfo":{"packageRewardType":3,"currencyType":1}}]}]}]}
            """;
        Config.remote_idle_reward_info = """{"idleRewardInHours":[{"defaultAmountInHour":37,"idleRewardInfos":[{"rewardType":3,"currencyType":1}]}]}""";
        foreach (var (level, waves) in new[] { ("A", 2), ("B", 3), ("1", 1), ("2", 2) })
            LevelsInfo.Instance.levelInfos[level] = new() { waveCount = waves };
        AbTestController.ResetCachedValues();
        Caches.Clear();
    }

    /// <summary>Whether he takes his rewards at once, now and then, or all in the end.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(10)]
    public void EachWaveOfEachLevelPaysOnce(int winsBetweenVisits)
    {
        var taken = new List<WaveOfLevel>();
        var waves = 0;
        for (var win = 1; win <= 10; win++)
        {
            Assert.Equal(win, ProgressManager.CurrentLevelNumber);
            waves += LevelsInfo.Instance.GetWaveCount(LevelsSequence.GetCurrentLevelPath());
            LevelsSequence.LevelCompleted();
            LevelsSequence.TryShuffleRandomLevels();
            if (win % winsBetweenVisits != 0 && win != 10)
                continue;
            for (; WaveRewardGenerator.IsAnyRewardAvailable; WaveRewardGenerator.NextReward())
                taken.Add(WaveRewardGenerator.CurrentWave);
            Assert.Equal(new WaveOfLevel(win + 1, 0), WaveRewardGenerator.CurrentWave);
        }
        Assert.Equal(waves, taken.Count);
        Assert.Equal(taken, taken.Distinct().OrderBy(static wave => wave.Level).ThenBy(static wave => wave.Index));
    }

    /// <summary>Forwards all levels before it pay, backwards it pays anew.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(2)]
    [InlineData(1)]
    public void WhoeverIsPutIntoAnotherLevelEarnsFromThere(int level)
    {
        for (var win = 1; win < 4; win++)
            LevelsSequence.LevelCompleted();
        Assert.True(WaveRewardGenerator.IsAnyRewardAvailable);
        ProgressManager.LastCompletedLevel = level - 1;
        WaveRewardGenerator.GoTo(level);
        Assert.Equal((new WaveOfLevel(1, 0), level > 1), (WaveRewardGenerator.CurrentWave, WaveRewardGenerator.IsAnyRewardAvailable));
        while (WaveRewardGenerator.IsAnyRewardAvailable)
            WaveRewardGenerator.NextReward();
        Assert.Equal(new WaveOfLevel(level, 0), WaveRewardGenerator.CurrentWave);
        ProgressManager.LastCompletedLevel = 0;
        WaveRewardGenerator.GoTo(1);
        Assert.Equal(new WaveOfLevel(1, 0), WaveRewardGenerator.CurrentWave);
    }

    [Fact]
    public void TheWavesOfARunningLevelPayAsTheyAreCleared()
    {
        Assert.False(WaveRewardGenerator.IsAnyRewardAvailable);
        var progress = WaveRewardGenerator.SaveLevelsRewardInfo;
        progress.TrySetNewLevelInfo(1, 1);
        WaveRewardGenerator.SaveLevelsRewardInfo = progress;
        Assert.True(WaveRewardGenerator.IsAnyRewardAvailable);
        Assert.Equal(7, Amount(0));
        Assert.Equal(92, Amount(1));
        WaveRewardGenerator.NextReward();
        Assert.False(WaveRewardGenerator.IsAnyRewardAvailable);
    }

    /// <summary>Another version may have made the level shorter since.</summary>
    [Fact]
    public void AStepBeyondTheLastWaveLeadsToTheNextLevel()
    {
        LevelsSequence.LevelCompleted();
        WaveRewardGenerator.NextReward();
        LevelsInfo.Instance.levelInfos["A"].waveCount = 1;
        Assert.Equal(new WaveOfLevel(2, 0), WaveRewardGenerator.CurrentWave);
        Assert.Equal(3, WaveRewardGenerator.CurrentLevelWaveRewardData.rewards!.Count);
    }

    private static int Amount(int wave) =>
        WaveRewardGenerator.CurrentLevelWaveRewardData.rewards![wave].waveRewardInfos.Single().rewardInfo.minMaxCount.minValue;
}
