namespace Content;

/// <summary>Points at ruined towers while enemies are near the base. Levels of the campaign do without.</summary>
public sealed class BrokenUnitsAlertPanel : BaseAlertPanel
{
    private readonly List<UiAlertAnnouncer> announcers = [];
    private SaveBaseLevel saveBaseLevel = null!;

    private bool IsEnemiesInBaseRange
    {
        get
        {
            var (place, reach) = (saveBaseLevel.MainBase.Position, saveBaseLevel.DistanceFromBaseToShowAlerts);
            foreach (var unit in saveBaseLevel.WaveController.SpawnedInWaveUnits)
            {
                if (Vector3.DistanceSquared(unit.Position, place) < reach * reach)
                    return true;
            }
            return false;
        }
    }

    protected override void Wake() => saveBaseLevel = LevelManager.Instance.CurrentLevel!;

    protected override void Start()
    {
        if (saveBaseLevel.IsTowerDefenceLevel)
            return;
        foreach (var _ in saveBaseLevel.UpgradedDefenceUnits)
            announcers.Add(Add(new UiAlertAnnouncer(Icons.Ruin, Panels.Orange)));
    }

    protected override void DrawPointers()
    {
        if (announcers.Count == 0)
            return;
        var isInDanger = IsEnemiesInBaseRange;
        for (var i = 0; i < announcers.Count; i++)
        {
            var (spot, mark) = (saveBaseLevel.UpgradedDefenceUnits[i], announcers[i]);
            if (isInDanger && spot.WasKilledOnce && !spot.SpawnedUnit.Exists())
            {
                mark.TryShow();
                mark.ChangeAlertPosition(spot.Node.Position);
            }
            else
            {
                mark.TryHide();
            }
        }
    }
}
