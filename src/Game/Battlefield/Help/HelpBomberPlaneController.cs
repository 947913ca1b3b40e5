namespace Game;

/// <summary>Offers a bomber when a wave gets crowded, once in each wave, and sends it.</summary>
public sealed class HelpBomberPlaneController : Component, IFrameStep
{
    /// <summary>Points of a road that a bomber can fly along.</summary>
    private const int ShortestRoute = 2;

    public required ITemplate<BomberPlane> bomberPlanePrefab;

    private HelpBomberPlaneSettings settings = new();
    private WaveController? waveController;
    private bool isLevelHelpButtonAvailable, wasPlaneUsedOnWave, isHelpButtonShown, isHelpButtonAvailable;

    /// <summary>It is paid for, but there was nobody left to bomb.</summary>
    private bool isPlaneOwed;

    static HelpBomberPlaneController() => App.AtReset(static () => (OnNeedShowButton, OnNeedHideButton, OnHelpButtonClicked) = (null, null, null));

    public static event Action? OnNeedShowButton, OnNeedHideButton;

    /// <summary>The bomber was paid for.</summary>
    public static event Action? OnHelpButtonClicked;

    public static void TellOfPayment() => OnHelpButtonClicked?.Invoke();

    /// <summary>Towards the enemy who is nearest to the squad, along the road that he has come.</summary>
    public void LaunchPlane()
    {
        if (FindTarget() is not { MoveInfo: { } road })
        {
            isPlaneOwed = true;
            return;
        }
        isPlaneOwed = false;
        var route = road.points[..Math.Max(ShortestRoute, road.currentPointIndex + 1)];
        Pool.Take(bomberPlanePrefab, Vector3.Zero).Setup(route, route[^1].Position);
        wasPlaneUsedOnWave = true;
        Show(false);
    }

    void IFrameStep.FrameStep()
    {
        if (isPlaneOwed)
            LaunchPlane();
        if (!isLevelHelpButtonAvailable || wasPlaneUsedOnWave || waveController is null)
            return;
        var living = waveController.SpawnedInWaveUnits.Count;
        if (!isHelpButtonShown && living >= settings.enemiesCountForShow && FindTarget() is not null)
            Show(true);
        else if (isHelpButtonShown && (living <= settings.enemiesCountForHide + 1 || FindTarget() is null))
            Show(false);
    }

    protected override void Wake() => LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;

    protected override void Start()
    {
        settings = AbTestController.HelpBomberPlaneSettings;
        var canFly = settings is { bombsCount: >= 2, distanceBetweenBombs: > 0, delayBetweenBombs: > 0 };
        isHelpButtonAvailable = canFly && settings.shouldShowHelpButton && ProgressManager.CurrentLevelNumber >= settings.minLevelToEnable;
        if (!isHelpButtonAvailable)
        {
            Node.IsOn = false;
            return;
        }
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
        OnHelpButtonClicked += LaunchPlane;
    }

    protected override void Destroyed()
    {
        LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;
        WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;
        OnHelpButtonClicked -= LaunchPlane;
    }

    private Enemy? FindTarget()
    {
        if (waveController is null || PlayerController.Instance.MainPointToFollow is not { } squad)
            return null;
        return waveController.FindClosestEnemyToPoint(squad.Position) is { MoveInfo.points.Count: >= ShortestRoute } enemy ? enemy : null;
    }

    private void Show(bool isShown)
    {
        isHelpButtonShown = isShown;
        (isShown ? OnNeedShowButton : OnNeedHideButton)?.Invoke();
    }

    private void LevelManager_OnLevelCreated(bool isNewLevel)
    {
        LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;
        var level = LevelManager.Instance.CurrentLevel!;
        waveController = level.WaveController;
        isLevelHelpButtonAvailable = CommonLevelSettings.Instance?.HelpBomberPlaneModes.Contains(level.LevelType) ?? false;
        if (!isLevelHelpButtonAvailable)
            Node.IsOn = false;
    }

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex) => wasPlaneUsedOnWave = false;
}
