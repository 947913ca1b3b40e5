namespace Game;

/// <summary>Offers a bomber when a wave gets crowded, once in each wave, and sends it.</summary>
public sealed class HelpBomberPlaneController : Component, IFrameStep
{
    /// <summary>Enemies in the picture from whom on a bomber is worth its price.</summary>
    private const int LeastInSight = 3;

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

    /// <summary>To an enemy in the picture, and on along the road that he has come: to the one behind whom it meets most.</summary>
    public void LaunchPlane()
    {
        if (FindTarget() is not { } target)
        {
            isPlaneOwed = true;
            return;
        }
        isPlaneOwed = false;
        Pool.Take(bomberPlanePrefab, Vector3.Zero).Setup(RoadBehind(target), target.Position);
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
        if (!isHelpButtonShown && living >= settings.enemiesCountForShow && CountInSight() >= LeastInSight)
            Show(true);
        else if (isHelpButtonShown && (living <= settings.enemiesCountForHide + 1 || CountInSight() == 0))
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

    private int CountInSight()
    {
        var count = 0;
        foreach (var unit in waveController!.SpawnedInWaveUnits)
        {
            if (IsInSight(unit))
                count++;
        }
        return count;
    }

    private static bool IsInSight(BaseUnit unit) =>
        unit is Enemy { IsInReachOfBlasts: true } && CameraController.IsInstanceExist && CameraController.Instance.IsInCameraBounds(unit.Position);

    private Enemy? FindTarget()
    {
        var (best, most) = ((Enemy?)null, 0);
        foreach (var unit in waveController?.SpawnedInWaveUnits ?? [])
        {
            if (IsInSight(unit) && unit is Enemy enemy && CountVictims(enemy) is var victims && victims > most)
                (best, most) = (enemy, victims);
        }
        return best;
    }

    private int CountVictims(Enemy first)
    {
        var run = BombingRun.Plan(RoadBehind(first), first.Position, settings.bombsCount, settings.distanceBetweenBombs);
        return waveController!.SpawnedInWaveUnits.Count(unit =>
            unit is Enemy { IsInReachOfBlasts: true } && Array.Exists(run, bomb => Vector3.Distance(bomb, unit.Position) < settings.distanceBetweenBombs / 2));
    }

    private static List<Node> RoadBehind(Enemy enemy) => enemy.MoveInfo is { } road ? road.points[..road.currentPointIndex] : [];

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
