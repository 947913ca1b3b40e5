namespace Game;

/// <summary>A level in which a base is defended.</summary>
public partial class SaveBaseLevel : Level
{
    public LevelPreview? levelPreview;
    public InGameBase? mainBase;

    /// <summary>With one, the level is won when it falls.</summary>
    public EnemyBase? enemyBase;

    /// <summary>The base suffers less while the squad is farther away than this.</summary>
    public float distanceFromBaseForReduceDamage = 15;
    public float baseTakenDamageMultiplayer = 0.5f;

    /// <summary>Real seconds from the last boss's slow motion to its death.</summary>
    public float delayForKillBossAfterSlowMo = 2;
    public float bossKilledTimeScale = 0.25f, baseKilledTimeScale = 0.5f;

    /// <summary>Real seconds from a boss's death until play goes on as before.</summary>
    public float delayReturnTimeScaleOnBossKilled = 2;

    /// <summary>Seconds of game time for which the fall of the enemy's base is watched.</summary>
    public float enemyBaseBackKillCameraDelay = 1;

    public WaveController? waveController;
    public WaveGatesController? waveGatesController;

    /// <summary>Every main build spot is open from the beginning.</summary>
    public bool isAllUnitsAvailable;

    /// <summary>The spot meant for the first tower.</summary>
    public UpgradedTowerController? startUnitForBuild;

    /// <summary>The main build spots, in the order in which they open. Saves know them by their places in this list: append, never insert.</summary>
    public List<UpgradedTowerController> upgradedUnits = [];

    /// <summary>Build spots that are open from the beginning. Saves know them by their places, too.</summary>
    public List<UpgradedTowerController> freeUpgradeUnits = [];

    /// <summary>Towers of the enemy.</summary>
    public List<UpgradedTowerController> enemySpawnUnits = [];

    /// <summary>What opens with a wave, by the wave's number.</summary>
    public Dictionary<int, OpenedByWaveUnits> openedByWaveUnits = [];

    public float distanceFromBaseToShowAlerts = 20;

    static SaveBaseLevel() => App.AtReset(static () => (OnBossFinallyKilled, OnStartChestOpen) = (null, null));

    /// <summary>A boss has died, and all that goes with it is over.</summary>
    public static event Action? OnBossFinallyKilled;

    /// <summary>The chest near the base has been emptied.</summary>
    public static event Action? OnStartChestOpen;

    /// <summary>Factors for pickups.</summary>
    public float MoneyMultiplier { get; private set; } = 1;
    public float GoldMultiplier { get; private set; } = 1;

    public bool IsTutorialLevel { get; private set; }
    public bool IsTowerDefenceLevel { get; private set; }
    public bool IsLevelEnded { get; private set; }

    /// <summary>Null without one, and for levels of the farm.</summary>
    public LevelRemoteInfo? LevelRemoteInfo { get; private set; }

    public LevelPreview? LevelPreview => levelPreview;
    public InGameBase? MainBase => mainBase;
    public WaveController? WaveController => waveController;
    public UpgradedTowerController? StartUnitForBuild => startUnitForBuild;
    public List<UpgradedTowerController> UpgradedDefenceUnits => upgradedUnits;
    public float DistanceFromBaseToShowAlerts => distanceFromBaseToShowAlerts;
    public bool IsWithGates => waveGatesController is not null;
    public bool IsBossWaveExists => waveController is { ContainsBosses: true };

    /// <summary>The stars of all towers that stand.</summary>
    public int GetEarnedRankPoints() => 0;

    public string GetWaveKeyForAnalytic(int waveNumber) => $"{LevelKey}_wave{waveNumber}";

    public void CreateAllUnitsDebug() { }

    public void OneUpgradeForAllUnitsDebug() { }

    protected static void RaiseBossFinallyKilled() => OnBossFinallyKilled?.Invoke();
    protected static void RaiseStartChestOpen() => OnStartChestOpen?.Invoke();
}
