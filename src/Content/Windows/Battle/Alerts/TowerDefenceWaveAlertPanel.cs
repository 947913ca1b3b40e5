namespace Content;

/// <summary>Marks where the next wave will come from. The marks light up when it does, and each goes when its column is on its way.</summary>
public sealed class TowerDefenceWaveAlertPanel : BaseAlertPanel
{
    /// <summary>Real seconds after the level's start and after each wave. Shorter than it takes until the next one can be started.</summary>
    public float delayToShowAnnouncers = 3;

    private readonly List<SpawnedTowerDefenceWaveAnnouncerInfo> announcers = [];
    private SaveBaseLevel saveBaseLevel = null!;
    private Tween tween;

    private bool IsNeedShowAnnouncers =>
        !AbTestController.IsNewLevelsSettings && FirstLevelTutorialController.IsTutorialCompleted && saveBaseLevel.IsTowerDefenceLevel;

    protected override void Wake()
    {
        saveBaseLevel = LevelManager.Instance.CurrentLevel!;
        if (!IsNeedShowAnnouncers)
            return;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
        WaveController.OnWaveStartSpawn += WaveController_OnWaveStartSpawn;
        MiniWave.OnAllSpawned += MiniWave_OnAllSpawned;
    }

    protected override void Start() => InitializeAnnouncersList();

    protected override void Destroyed()
    {
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
        WaveController.OnWaveStartSpawn -= WaveController_OnWaveStartSpawn;
        MiniWave.OnAllSpawned -= MiniWave_OnAllSpawned;
    }

    protected override void DrawPointers()
    {
        foreach (var (mark, place, _) in announcers)
        {
            mark.TryShow();
            ChangeAlertPosition(mark, place);
        }
    }

    private void InitializeAnnouncersList()
    {
        if (!IsNeedShowAnnouncers)
            return;
        if (tween.IsActive)
            tween.Restart();
        else
            tween = Tweens.Delay(delayToShowAnnouncers, this, static panel => panel.CreateAnnouncers()).SetClock(TweenClock.Real).LinkTo(Node).Keep();
    }

    private void CreateAnnouncers()
    {
        foreach (var old in announcers)
            old.uiAlertAnnouncer.Node.Destroy();
        announcers.Clear();
        var waves = saveBaseLevel.WaveController;
        if (waves.NextWaveIndex >= waves.WavesCount)
            return; // the level has lost waves since it was saved
        foreach (var miniWave in waves.NextWave.GetWavesForAnnouncers())
        {
            var mark = (WaveAlertAnnouncer)CreateAnnouncer();
            mark.ChangeImageSprite(isEnabled: false);
            announcers.Add(new SpawnedTowerDefenceWaveAnnouncerInfo(mark, miniWave.GetWorldPositionForAnnouncer(), miniWave));
        }
    }

    private void WaveController_OnWaveCompleted(int nextWaveIndex) => InitializeAnnouncersList();

    /// <summary>Whoever starts the wave before its marks exist finds them at once.</summary>
    private void WaveController_OnWaveStartSpawn(bool hasBoss, int waveIndex)
    {
        if (tween.IsPlaying)
            tween.Complete();
        foreach (var announcer in announcers)
            announcer.uiAlertAnnouncer.ChangeImageSprite(isEnabled: true);
    }

    private void MiniWave_OnAllSpawned(MiniWave miniWave)
    {
        var index = announcers.FindIndex(announcer => announcer.connectedMiniWave == miniWave);
        if (index < 0)
            return;
        announcers[index].uiAlertAnnouncer.ForceHide();
        announcers.RemoveAt(index);
    }

    private readonly record struct SpawnedTowerDefenceWaveAnnouncerInfo(
        WaveAlertAnnouncer uiAlertAnnouncer, Vector3 middlePosition, MiniWave connectedMiniWave);
}
