namespace Content;

/// <summary>Points at the bosses that are out of view.</summary>
public sealed class BossPointersPanel : BaseAlertPanel
{
    private readonly List<SpawnedBossPointerInfo> spawnedBossPointerInfos = [];

    protected override void Wake() => WaveController.OnBossSpawned += WaveController_OnBossSpawned;

    protected override void Destroyed() => WaveController.OnBossSpawned -= WaveController_OnBossSpawned;

    /// <summary>A boss may also be taken away without having died.</summary>
    protected override void DrawPointers()
    {
        for (var i = spawnedBossPointerInfos.Count - 1; i >= 0; i--)
        {
            var (mark, held) = spawnedBossPointerInfos[i];
            if (held.Value is not { IsAlive: true } boss)
            {
                spawnedBossPointerInfos.RemoveAt(i);
                mark.ForceHide();
            }
            else if (CameraController.Instance.IsInCameraBounds(boss.Position))
            {
                mark.TryHide();
            }
            else
            {
                mark.TryShow();
                ChangeAlertPosition(mark, boss.Position);
            }
        }
    }

    private void WaveController_OnBossSpawned(BaseUnit boss) =>
        spawnedBossPointerInfos.Add(new SpawnedBossPointerInfo(Add(new UiAlertAnnouncer(Icons.Skull, Panels.Red)), new Held<BaseUnit>(boss)));

    private readonly record struct SpawnedBossPointerInfo(UiAlertAnnouncer uiAlertAnnouncer, Held<BaseUnit> connectedBoss);
}
