namespace Content;

/// <summary>
/// Marks the roads by which the next wave will come, where they leave the picture. The marks light up when it comes, and each goes when its column
/// is on its way and somebody of it is in view. They hide no enemy of theirs and, as long as they wait, no price, and nothing that an arrow points at.
/// </summary>
public sealed class TowerDefenceWaveAlertPanel : BaseAlertPanel
{
    /// <summary>Real seconds after the level's start and after each wave. Shorter than it takes until the next one can be started.</summary>
    private const float DelayToShowAnnouncers = 0.5f;

    /// <summary>Seconds without anybody of its column in view, after which a mark comes back.</summary>
    private const float Patience = 1;

    /// <summary>Halvings until it is known where a road leaves the picture.</summary>
    private const int Halvings = 7;

    private readonly List<SpawnedTowerDefenceWaveAnnouncerInfo> announcers = [];
    private SaveBaseLevel saveBaseLevel = null!;
    private Tween tween;

    /// <summary>Some way is shown.</summary>
    public bool IsPointing => announcers.Count > 0;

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
        if (Cameras.Main is not { } camera)
            return;
        for (var i = announcers.Count - 1; i >= 0; i--)
        {
            var (mark, column, isOnItsWay, lastSeen) = announcers[i];
            var waves = saveBaseLevel.WaveController;
            var first = isOnItsWay ? waves.FindFurtherEnemyByWave(column) : null;
            var isInView = !CloseUp.IsOn && waves.IsInView(column);
            if (isOnItsWay && (first is null || isInView))
            {
                mark.ForceHide();
                announcers.RemoveAt(i);
                continue;
            }
            if (isInView)
            {
                lastSeen = Clock.Seconds;
                announcers[i] = announcers[i] with { lastSeen = lastSeen };
            }
            if (first is not null)
                ChangeAlertPosition(mark, first.Position);
            else if (FindExit(camera, column.pointsForEnemyMove) is var (place, way))
                mark.Put(place, isInView: false, way);
            else
                ChangeAlertPosition(mark, column.GetWorldPositionForAnnouncer());
            var isInTheWay = Clock.Seconds < lastSeen + Patience || (!mark.IsComing && KeptClear.IsUnder(mark.Rect.AnchoredPosition, camera));
            if (CloseUp.IsOn || isInTheWay)
                mark.TryHide();
            else
                mark.TryShow();
        }
    }

    private void InitializeAnnouncersList()
    {
        if (!IsNeedShowAnnouncers)
            return;
        if (tween.IsActive)
            tween.Restart();
        else
            tween = Tweens.Delay(DelayToShowAnnouncers, this, static panel => panel.CreateAnnouncers()).SetClock(TweenClock.Real).LinkTo(Node).Keep();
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
            var mark = Add(new WaveAlertAnnouncer());
            mark.ChangeImageSprite(isEnabled: false);
            announcers.Add(new SpawnedTowerDefenceWaveAnnouncerInfo(mark, miniWave, isOnItsWay: false, lastSeen: double.MinValue));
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
        if (index >= 0)
            announcers[index] = announcers[index] with { isOnItsWay = true };
    }

    /// <summary>
    /// The point of the road from which on, looking up the road from the base, it is out of the picture, and where it goes there. Null if it never is.
    /// </summary>
    private static (Vector2 Place, Vector2 Way)? FindExit(Camera camera, List<Node> road)
    {
        for (var i = road.Count - 1; i > 0; i--)
        {
            var (near, far) = (road[i].Position, road[i - 1].Position);
            if (!IsWithinRoom(camera.ToView(near)) || IsWithinRoom(camera.ToView(far)))
                continue;
            for (var halving = 0; halving < Halvings; halving++)
            {
                var middle = (near + far) / 2;
                if (IsWithinRoom(camera.ToView(middle)))
                    near = middle;
                else
                    far = middle;
            }
            var place = OnCanvas(camera.ToView(near));
            return (place, OnCanvas(camera.ToView(Vector3.Lerp(near, road[i - 1].Position, 0.2f))) - place);
        }
        return null;
    }

    private readonly record struct SpawnedTowerDefenceWaveAnnouncerInfo(
        WaveAlertAnnouncer uiAlertAnnouncer, MiniWave connectedMiniWave, bool isOnItsWay, double lastSeen);
}
