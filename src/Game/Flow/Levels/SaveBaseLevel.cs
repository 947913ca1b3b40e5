namespace Game;

/// <summary>A level in which a base is defended.</summary>
public partial class SaveBaseLevel : Level, IPaused, IQuitting
{
    public InGameBase mainBase = null!;

    /// <summary>With one, the level is won when it falls.</summary>
    public EnemyBase? enemyBase;

    /// <summary>The base suffers less while the squad is farther away than this.</summary>
    public float distanceFromBaseForReduceDamage = 15;
    public float baseTakenDamageMultiplayer = 0.5f;

    public WaveController waveController = null!;
    public WaveGatesController? waveGatesController;

    /// <summary>Sends enemies from the sides.</summary>
    public SpawnUnitInRandomPlaceController? spawnUnitInRandomPlaceController;

    /// <summary>Barricades and the like. Saves know them by their places in this list: append, never insert.</summary>
    public List<IStaysOpen> barriers = [];

    /// <summary>Takes the squad home from the last level. Everywhere else it dances.</summary>
    public SquadDeparture? squadDeparture;

    public float distanceFromBaseToShowAlerts = 20;

    /// <summary>Leads the squad home.</summary>
    public ITemplate<UnderCrowdArrow>? baseHitArrowPrefab;

    private BaseWinConditionHandler? baseWinConditionHandler;
    private LevelChestsInitializer? levelChestsInitializer;
    private BaseChest? startChest;
    private float mainBaseCurrentHealth;
    private bool isSetUp;

    static SaveBaseLevel() => App.AtReset(static () => (OnBossFinallyKilled, OnStartChestOpen) = (null, null));

    /// <summary>A boss has died, and all that goes with it is over.</summary>
    public static event Action? OnBossFinallyKilled;

    /// <summary>The chest near the base has been emptied.</summary>
    public static event Action? OnStartChestOpen;

    /// <summary>Factors for pickups.</summary>
    public float MoneyMultiplier { get; private set; } = 1;
    public float GoldMultiplier { get; private set; } = 1;

    public bool IsTutorialLevel { get; private set; }
    public bool IsTowerDefenceLevel => levelModeType == ModeType.TowerDefenceMode;
    public bool IsLevelEnded { get; private set; }

    /// <summary>Null without one, and for levels of the farm.</summary>
    public LevelRemoteInfo? LevelRemoteInfo { get; private set; }

    public InGameBase MainBase => mainBase;
    public WaveController WaveController => waveController;
    public float DistanceFromBaseToShowAlerts => distanceFromBaseToShowAlerts;
    public bool IsWithGates => waveGatesController is not null;
    public bool IsBossWaveExists => waveController.ContainsBosses;

    /// <summary>The level in progress. It is changed in place.</summary>
    private static LevelSavedInfo Saved => LevelManager.CurrentLevelSavedInfo!;

    public override void Initialize(string path, BaseLevelRemoteInfo? levelRemoteInfo, bool shouldLandFromHelicopter, Action<Vector3> onHelicopterLand)
    {
        base.Initialize(path, levelRemoteInfo, shouldLandFromHelicopter, onHelicopterLand);
        TouchManager.DisableInput(this); // until the squad has landed
        LevelRemoteInfo = levelRemoteInfo as LevelRemoteInfo;
        waveController.Initialize(mainBase.Node, out var waveIndex);
        waveGatesController?.Initialize(waveIndex + 1);
        spawnUnitInRandomPlaceController?.Initialize(mainBase.Node);
        PlayerController.Instance.CanReceiveDamage = true;
        SetDifficulty(levelRemoteInfo);
        TryOpenUnitsByWaveNumber();
        InitializeDefenceUnits(upgradedUnits, freeUpgradeUnits);
        HideUnitsOfLaterWaves(waveIndex + 1);
        RestoreBarriers(); // before the chests behind them: an emptied one stays away
        levelChestsInitializer = new LevelChestsInitializer(this, waveController);
        levelChestsInitializer.Initialize();
        PrepareStartChest();
        RestoreTraps();
        DismissFallenGuards();
        RestoreEnemyBase();
        WaveDrops.Begin(Saved);
        LevelCurrenciesSaveLoader.Load(Saved);
        IsTutorialLevel = !SaveManager.IsGameTutorialCompleted;
        isSetUp = true;
    }

    public string GetWaveKeyForAnalytic(int waveNumber) => $"{LevelKey}_wave{waveNumber}";

    void IPaused.Paused() => SaveLevelInfoOnPause();

    void IPaused.Resumed() { }

    void IQuitting.Quitting() => SaveLevelInfoOnPause();

    private void SetDifficulty(BaseLevelRemoteInfo? levelRemoteInfo)
    {
        var remoteMultiplier = AbTestController.RemoteBaseDefaultSettings.baseTakenDamageMultiplayer;
        mainBase.SetReduceDamageValues(distanceFromBaseForReduceDamage, remoteMultiplier < 0 ? baseTakenDamageMultiplayer : remoteMultiplier);
        mainBaseCurrentHealth = Saved.baseHealthPoint;
        if (levelRemoteInfo is not null)
        {
            MoneyMultiplier = levelRemoteInfo.collectedMoneyCoefficient;
            GoldMultiplier = levelRemoteInfo.collectedGoldCoefficient;
            mainBase.OverridenHealthPoints = levelRemoteInfo.overridenBaseHealthPoints;
        }
        if (levelRemoteInfo is FarmModeLevelRemoteInfo farm)
        {
            MoneyMultiplier += farm.moneyGrowth * ProgressManager.LastCompletedLevel;
            GoldMultiplier = MathF.Round(GoldMultiplier + farm.goldGrowth * ProgressManager.LastCompletedLevel); // a chest holds what it says
        }
        EnemyDifficultyCoefficientController.SetupCoefficients(levelRemoteInfo);
    }

    /// <summary>It is opened once in a level, however often that is left.</summary>
    private void PrepareStartChest()
    {
        startChest = resourcesBuildings.Find(static chest => chest is StartingChest);
        if (startChest is null)
            return;
        if (Saved.wasStartChestSpawned)
            startChest.Node.Destroy();
        else
            startChest.OnResourcesDropped += StartChest_OnResourcesDropped;
    }

    private void StartChest_OnResourcesDropped(BaseChest chest)
    {
        Saved.wasStartChestSpawned = true;
        LevelManager.SaveCurrentLevelInfo();
        OnStartChestOpen?.Invoke();
    }
}
