namespace Game;

/// <summary>Sends a bomber at the squad after the start of some waves, and calls it off when the wave ends.</summary>
public sealed class EnemyFirePlaneController : Component
{
    public required ITemplate<EnemyFirePlane> planePrefab;

    /// <summary>By their numbers, counted from 1.</summary>
    public List<int> availableWavesForLaunchPlane = [];

    /// <summary>Real seconds after the wave's start.</summary>
    public MinMaxValue afterWaveLaunchDelay = new();

    /// <summary>From 0 to 1.</summary>
    public float spawnChance = 1;

    /// <summary>Metres to the side.</summary>
    public float startPlaneOffsetFromPlayer;

    /// <summary>See <see cref="EnemyFirePlane.Initialize"/>.</summary>
    public required ITemplate<Bullet> bulletPrefab;
    public int bombsCount, bombsDamage;
    public float landBombsOffsetMaxRadius, landBombsDelay;

    private EnemyFirePlane? plane;
    private Tween launch;

    protected override void Start()
    {
        if (!AbTestController.IsEnemyFirePlaneAvailable)
            return;
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
        WaveController.OnAllWavesCompleted += CallOff;
    }

    protected override void Destroyed()
    {
        WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
        WaveController.OnAllWavesCompleted -= CallOff;
    }

    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex)
    {
        if (!availableWavesForLaunchPlane.Contains(waveIndex + 1) || Dice.Game.Share() > spawnChance)
            return;
        launch = Tweens.Delay(afterWaveLaunchDelay.RandomValue(), this, static controller => controller.LaunchPlane())
            .SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    private void WaveController_OnWaveCompleted(int waveNumber) => CallOff();

    private void CallOff()
    {
        launch.Kill();
        plane?.Leave();
    }

    private void LaunchPlane()
    {
        if (PlayerController.Instance.MainPointToFollow is not { } squad)
            return;
        var side = Dice.Game.InCircle();
        plane = Pool.Take(planePrefab, squad.Position + new Vector3(side.X, 0, side.Y).ToDirection() * startPlaneOffsetFromPlayer);
        plane.Initialize(bulletPrefab, bombsCount, bombsDamage, landBombsOffsetMaxRadius, landBombsDelay);
    }
}
