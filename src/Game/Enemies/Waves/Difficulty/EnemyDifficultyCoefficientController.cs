namespace Game;

/// <summary>
/// How strong the enemies of the running level are: by the level, by how far the player has come, by the chests that he was given, by the wave,
/// by his luck in the last levels, and by his combat power. Each is a factor, and they are multiplied.
/// </summary>
public static partial class EnemyDifficultyCoefficientController
{
    /// <summary>What the level itself says.</summary>
    private static EnemyStatsCoefficient enemyStatsCoefficient = new(), bossEnemyStatsCoefficient = new();
    private static EnemyStatsCoefficient levelAdditionalStatsCoefficient = new();
    private static List<EnemyStatsCoefficient>? enemyStatsCoefficientsByWatchedChests, enemyStatsCoefficientsByWaves;

    /// <summary>The results.</summary>
    private static EnemyStatsCoefficient currentLevelEnemyStatsCoefficient = new(), currentLevelBossEnemyStatsCoefficient = new();

    static EnemyDifficultyCoefficientController() => App.AtReset(static () =>
    {
        OnCoefficientsRecalculated = null;
        enemyStatsCoefficient = new();
        bossEnemyStatsCoefficient = new();
        levelAdditionalStatsCoefficient = new();
        (currentLevelEnemyStatsCoefficient, currentLevelBossEnemyStatsCoefficient) = (new(), new());
        enemyStatsCoefficientsByWatchedChests = null;
        enemyStatsCoefficientsByWaves = null;
        dynamicEnemyStatsCoefficient = null;
        dynamicBossStatsCoefficient = null;
    });

    public static event Action? OnCoefficientsRecalculated;

    /// <param name="levelRemoteInfo">null: the level itself is neutral</param>
    public static void SetupCoefficients(BaseLevelRemoteInfo? levelRemoteInfo)
    {
        Listen();
        enemyStatsCoefficient = levelRemoteInfo?.regularEnemyStatsCoefficient ?? new();
        bossEnemyStatsCoefficient = levelRemoteInfo?.bossEnemyStatsCoefficient ?? new();
        enemyStatsCoefficientsByWatchedChests =
            levelRemoteInfo is null ? AbTestController.EnemyStatsCoefficientsByWatchedChests : levelRemoteInfo.enemyStatsCoefficientsByWatchedChests;
        enemyStatsCoefficientsByWaves = levelRemoteInfo?.enemyStatsCoefficientsByWaves;
        levelAdditionalStatsCoefficient = FindLevelAdditionalStatsCoefficient();
        RememberStreak();
        RecalculateCoefficients();
    }

    /// <summary>To be read at once: it changes with the level.</summary>
    public static EnemyStatsCoefficient GetEnemyStatsCoefficient(bool isBoss) =>
        isBoss ? currentLevelBossEnemyStatsCoefficient : currentLevelEnemyStatsCoefficient;

    /// <summary>For what must go on killing enemies of an ordinary kind, however healthy they grow.</summary>
    public static float GrownWithEnemies(float damage) => damage * GetEnemyStatsCoefficient(isBoss: false).healthCoefficient;

    public static void RecalculateCoefficients()
    {
        currentLevelEnemyStatsCoefficient = enemyStatsCoefficient.Copy();
        currentLevelBossEnemyStatsCoefficient = bossEnemyStatsCoefficient.Copy();
        MultiplyBoth(levelAdditionalStatsCoefficient);
        MultiplyBoth(GetStatsCoefficientsByWatchedChests());
        if (GetStatsCoefficientByWave() is var wave && !HasZero(wave))
            MultiplyBoth(wave);
        if (dynamicEnemyStatsCoefficient is { } enemies && dynamicBossStatsCoefficient is { } bosses)
        {
            currentLevelEnemyStatsCoefficient *= enemies;
            currentLevelBossEnemyStatsCoefficient *= bosses;
        }
        MultiplyBoth(GetCombatPowerCoefficientStatsCoefficients().coefficientValue);
        OnCoefficientsRecalculated?.Invoke();
    }

    /// <summary>Neutral while combat power is not open.</summary>
    public static BaseCombatPowerCoefficient GetCombatPowerCoefficientStatsCoefficients()
    {
        if (!CombatPowerUtility.IsCombatPowerAvailable)
            return new PlayModeCombatPowerCoefficient();
        var settings = AbTestController.CombatPowerRemoteInfo;
        if (SaveManager.ModeSavedInfos.modeType == ModeType.FarmMode)
        {
            var soldiers = CombatPowerUtility.GetSoldiersCombatPower();
            return CombatPowerUtility.GetCombatPowerCoefficientOrDefault(
                settings.farmModeCoefficients, entry => entry.minMaxSquadCombatPower.IsContain(soldiers));
        }
        var (own, wanted) = (CombatPowerUtility.GetTotalCombatPower(), LevelsSequence.GetCurrentLevelCombatPower());
        return own > 0 && wanted > 0
            ? CombatPowerUtility.GetCombatPowerCoefficientOrDefault(settings.coefficients, entry => entry.minMaxFactor.IsContain((float)own / wanted))
            : new PlayModeCombatPowerCoefficient();
    }

    /// <summary>Handlers are forgotten with each game, so every level listens anew.</summary>
    private static void Listen()
    {
        WaveChestSpawnController.OnSteelRewardedChestShown -= RecalculateCoefficients;
        WaveChestSpawnController.OnSteelRewardedChestShown += RecalculateCoefficients;
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
        LevelManager.OnLevelPrepareEnd -= CalculateDynamicStatsCoefficients;
        LevelManager.OnLevelPrepareEnd += CalculateDynamicStatsCoefficients;
    }

    private static void WaveController_OnWaveCompleted(int wave) => RecalculateCoefficients();

    private static void MultiplyBoth(EnemyStatsCoefficient factor)
    {
        currentLevelEnemyStatsCoefficient *= factor;
        currentLevelBossEnemyStatsCoefficient *= factor;
    }

    /// <summary>The last entry that the player has reached.</summary>
    private static EnemyStatsCoefficient FindLevelAdditionalStatsCoefficient()
    {
        var (best, found) = (0, new EnemyStatsCoefficient());
        foreach (var (level, coefficient) in AbTestController.LevelAdditionalEnemyStatsCoefficients ?? [])
        {
            if (level > best && level <= ProgressManager.CurrentLevelNumber)
                (best, found) = (level, coefficient);
        }
        return found;
    }

    private static EnemyStatsCoefficient GetStatsCoefficientsByWatchedChests()
    {
        var watched = LevelManager.CurrentLevelSavedInfo?.rewardedSteelChestsWatchedCount ?? 0;
        return enemyStatsCoefficientsByWatchedChests is { Count: > 0 } entries && watched > 0 ? entries[Math.Min(watched, entries.Count) - 1] : new();
    }

    private static EnemyStatsCoefficient GetStatsCoefficientByWave()
    {
        var next = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel?.WaveController.NextWaveIndex ?? 0 : 0;
        return enemyStatsCoefficientsByWaves is { } entries && next < entries.Count ? entries[next] : new();
    }

    /// <summary>Such an entry is not meant to be used.</summary>
    private static bool HasZero(EnemyStatsCoefficient coefficient) =>
        FloatExtensions.Approximately(coefficient.healthCoefficient, 0) || FloatExtensions.Approximately(coefficient.damageCoefficient, 0)
        || FloatExtensions.Approximately(coefficient.speedCoefficient, 0) || FloatExtensions.Approximately(coefficient.collectedSteelsCoefficient, 0);
}
