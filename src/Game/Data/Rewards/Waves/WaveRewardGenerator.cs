namespace Game;

/// <summary>
/// Each cleared wave earns a reward, which the player takes in the menu. Levels queue up for that in the order in which he reached them;
/// the one that he plays now is the last.
/// </summary>
public static class WaveRewardGenerator
{
    private static RemoteWaveRewardSettings? rewardInfo;

    /// <summary>The player took a reward.</summary>
    public static event Action? OnRewardClaimed;

    static WaveRewardGenerator() => Caches.AtClear(static () => rewardInfo = null);

    /// <summary>With the amounts that depend on what the player earns while away.</summary>
    public static RemoteWaveRewardSettings RewardInfo => rewardInfo ??= AdjustRewardInfoToIdleRewards(AbTestController.RemoteWaveRewardSettings);

    public static SaveLevelsRewardInfo SaveLevelsRewardInfo
    {
        get => SaveManager.SaveLevelsRewardInfo;
        set => SaveManager.SaveLevelsRewardInfo = value;
    }

    /// <summary>There is always a level in the queue, and something is drawn for each of its waves.</summary>
    public static CurrentLevelWaveRewardData CurrentLevelWaveRewardData => Read().Data;

    /// <summary>The wave whose reward comes next.</summary>
    public static WaveOfLevel CurrentWave
    {
        get
        {
            var (data, progress) = Read();
            return new WaveOfLevel(progress.lastPopulateLevelIndex - data.levels!.Count + 1, data.currentWaveRewardIndex);
        }
    }

    /// <summary>The reward that comes next has been earned.</summary>
    public static bool IsAnyRewardAvailable => RewardInfo.isEnableWaveRewards && IsCleared(CurrentWave);

    public static void TellOfClaim() => OnRewardClaimed?.Invoke();

    public static bool IsCleared(WaveOfLevel wave) => SaveLevelsRewardInfo is var progress
        && (wave.Level < progress.maxCompletedLevel || (wave.Level == progress.maxCompletedLevel && wave.Index < progress.maxCompletedWave));

    /// <summary>The present reward has been given.</summary>
    public static void NextReward()
    {
        var (data, progress) = Read();
        data.currentWaveRewardIndex++;
        GoOnInQueue(data, progress);
        Write(data, progress);
    }

    /// <summary>A level has been won. It must be in the queue before the levels of the pool are mixed anew.</summary>
    public static void UpdateLevelsRewardData()
    {
        if (RewardInfo.isEnableWaveRewards)
            Read();
    }

    /// <summary>Somebody was put into another level. Whatever comes after that has not been earned yet, also if it was before.</summary>
    public static void GoTo(int levelNumber)
    {
        var (data, progress) = (SaveManager.CurrentLevelWaveRewardData, SaveLevelsRewardInfo);
        progress.maxCompletedLevel = levelNumber;
        progress.maxCompletedWave = 0;
        for (var levels = data.levels; progress.lastPopulateLevelIndex > levelNumber && levels?.Count > 0; progress.lastPopulateLevelIndex--)
            levels.RemoveAt(levels.Count - 1);
        if (data.levels is null or [])
            (progress.lastPopulateLevelIndex, data.currentWaveRewardIndex) = (Math.Min(progress.lastPopulateLevelIndex, levelNumber - 1), 0);
        Write(data, progress);
    }

    public static int GetWaveCount(int levelNumber)
    {
        var (data, progress) = Read();
        var place = levelNumber - 1 - progress.lastPopulateLevelIndex + data.levels!.Count;
        return GetWaveCount(data.levels.ElementAtOrDefault(place)?.path ?? LevelsSequence.GetPathByLevelIndex(levelNumber - 1, out _));
    }

    /// <summary>A number of waves that the balance does not know earns what its last entry says, as far as that goes.</summary>
    public static List<WaveRewardInfoList> GetRewardByWaveCount(int waveCount)
    {
        var table = RewardInfo.rewardsByWave;
        var drawn = (table.Find(entry => entry.waveRewardInfos.Count == waveCount) ?? table.LastOrDefault())?.Clone().waveRewardInfos ?? [];
        var soldiers = UnitCardsStorage.AvailableUnits;
        var towers = TowersInfoManager.GetOpenedTowers();
        var drops = new RewardDroppingCalculator();
        foreach (var wave in drawn) // without what nobody has any use for
            wave.waveRewardInfos.RemoveAll(reward => RewardsHandler.GetRandomValues(reward.rewardInfo, soldiers, towers, drops).IsOpen);
        return [.. Enumerable.Range(0, waveCount).Select(wave => drawn.ElementAtOrDefault(wave) ?? new WaveRewardInfoList())];
    }

    /// <summary>Never 0.</summary>
    private static int GetWaveCount(string? path) => Math.Max(1, LevelsInfo.Instance?.GetWaveCount(path ?? "") ?? 1);

    private static (CurrentLevelWaveRewardData Data, SaveLevelsRewardInfo Progress) Read()
    {
        var (data, progress) = (SaveManager.CurrentLevelWaveRewardData, SaveLevelsRewardInfo);
        if (GoOnInQueue(data, progress))
            Write(data, progress);
        return (data, progress);
    }

    private static void Write(CurrentLevelWaveRewardData data, SaveLevelsRewardInfo progress) =>
        (SaveManager.CurrentLevelWaveRewardData, SaveLevelsRewardInfo) = (data, progress);

    /// <summary>Takes in levels that the player has reached, and leaves those of which nothing is left. Answers whether anything changed.</summary>
    private static bool GoOnInQueue(CurrentLevelWaveRewardData data, SaveLevelsRewardInfo progress)
    {
        var before = (progress.lastPopulateLevelIndex, data.currentWaveRewardIndex, data.rewards);
        var levels = data.levels ??= [];
        progress.TrySetNewLevelInfo(ProgressManager.CurrentLevelNumber, 0);
        while (true)
        {
            while (levels.Count == 0 || progress.lastPopulateLevelIndex < progress.maxCompletedLevel)
                levels.Add(new() { path = LevelsSequence.GetPathByLevelIndex(progress.lastPopulateLevelIndex++, out _) });
            var waves = GetWaveCount(levels[0].path);
            if (data.rewards?.Count != waves)
            {
                CustomDebug.Log("Generate new reward");
                data.rewards = GetRewardByWaveCount(waves);
            }
            if (data.currentWaveRewardIndex < waves)
                return before != (progress.lastPopulateLevelIndex, data.currentWaveRewardIndex, data.rewards);
            data.currentWaveRewardIndex = 0;
            data.rewards = null; // the next level draws its own
            levels.RemoveAt(0);
        }
    }

    private static RemoteWaveRewardSettings AdjustRewardInfoToIdleRewards(RemoteWaveRewardSettings settings)
    {
        var rewards = settings.rewardsByWave.SelectMany(static entry => entry.waveRewardInfos).SelectMany(static wave => wave.waveRewardInfos);
        foreach (var reward in rewards.Where(static reward => reward.isFromIdleReward))
        {
            var income = IdleRewardGenerator.CurrentRewardToGive.Find(rate => rate.idleRewardInfo.ConvertToRewardInfo().IsEqualTypes(reward.rewardInfo));
            var count = (int)((income?.amountInHour ?? 0) * reward.idleRewardHourMultiplier);
            reward.rewardInfo.minMaxCount = new MinMaxInt(count, count);
        }
        return settings;
    }
}
