namespace Game;

/// <summary>A part of the level that opens some time after a wave. The camera goes there to look.</summary>
public sealed class ActivationZone : Component, IFrameStep, IStaysOpen
{
    /// <summary>From so many started waves on it opens.</summary>
    public int waveToSpawn;

    /// <summary>Seconds from the wave to its opening, and real ones of the look at it.</summary>
    public float spawnDelayDuration, zoomDuration = 3;
    public required Label timerText;
    public required VirtualCamera zoomInCamera;
    public List<Node> objectsToHideOnAwake = [], objectsToShowAfterWave = [], objectsToShowAfterDelay = [], objectsToHideAfterDelay = [];

    private Tween delayedSpawnTween;
    private int shownSeconds = -1;

    /// <summary>It has opened.</summary>
    public event Action<ActivationZone>? OnActivated;

    public bool IsOpened { get; private set; }

    /// <summary>Each later wave opens it again, with another look.</summary>
    public void CheckForWaveUpdate(int waveIndex)
    {
        if (waveIndex < waveToSpawn)
            return;
        objectsToShowAfterWave.SetActive(true);
        delayedSpawnTween.Kill();
        delayedSpawnTween = Tweens.Delay(spawnDelayDuration, this, static zone => zone.UpgradeObjects()).LinkTo(Node);
    }

    public void UpgradeObjects()
    {
        OpenAtOnce();
        LevelManager.SaveCurrentLevelInfo();
        OnActivated?.Invoke(this);
        ZoomCamera();
    }

    public void OpenAtOnce()
    {
        IsOpened = true;
        objectsToShowAfterDelay.SetActive(true);
        objectsToHideAfterDelay.SetActive(false);
    }

    /// <summary>The game stands still meanwhile.</summary>
    public void ZoomCamera() => CloseUp.Show(zoomInCamera, zoomDuration);

    void IFrameStep.FrameStep()
    {
        if (!delayedSpawnTween.IsActive)
            return;
        var left = (int)MathF.Ceiling(delayedSpawnTween.Length - delayedSpawnTween.Elapsed);
        if (left < 0 || left == shownSeconds)
            return;
        shownSeconds = left;
        timerText.Text = ((float)left).ToTimeFormat(TimeConvert.Minutes | TimeConvert.Seconds);
    }

    protected override void Wake()
    {
        WaveController.OnWaveCompleted += CheckForWaveUpdate;
        LevelManager.OnLevelCreated += LevelManager_OnLevelCreated;
    }

    protected override void Start()
    {
        if (!IsOpened)
            objectsToHideOnAwake.SetActive(false);
        if (LevelManager.IsInstanceExist)
            CheckLevel();
    }

    protected override void Destroyed()
    {
        WaveController.OnWaveCompleted -= CheckForWaveUpdate;
        LevelManager.OnLevelCreated -= LevelManager_OnLevelCreated;
    }

    private void LevelManager_OnLevelCreated(bool isNewLevel) => CheckLevel();

    private void CheckLevel()
    {
        if (!IsOpened && LevelManager.Instance.CurrentLevel?.WaveController is { } waves)
            CheckForWaveUpdate(waves.NextWaveIndex);
    }
}
