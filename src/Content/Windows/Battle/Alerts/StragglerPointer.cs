namespace Content;

/// <summary>
/// Leads to the nearest enemy when a wave goes on and the player has had nobody in view for a moment: in an upright window, whole columns pass beside it.
/// </summary>
/// <param name="roads">as long as they are marked, he knows where to look</param>
public sealed class StragglerPointer(TowerDefenceWaveAlertPanel roads) : BaseAlertPanel
{
    /// <summary>Seconds.</summary>
    private const float Patience = 1;

    private WaveController waves = null!;
    private UiAlertAnnouncer mark = null!;
    private double lastSeen;

    protected override void Wake()
    {
        waves = LevelManager.Instance.CurrentLevel!.WaveController;
        mark = Add(new UiAlertAnnouncer(Icons.Battle, Panels.Orange));
    }

    protected override void DrawPointers()
    {
        if (roads.IsPointing || CloseUp.IsOn || !waves.IsWaveRunning || waves.IsAnybodyInView)
            lastSeen = Clock.Seconds;
        var isMissed = Clock.Seconds > lastSeen + Patience;
        if (isMissed && waves.FindClosestEnemyToPoint(PlayerController.Instance.GetCenterPosition()) is { IsBoss: false } straggler)
        {
            ChangeAlertPosition(mark, straggler.Position);
            mark.TryShow();
        }
        else
        {
            mark.TryHide();
        }
    }
}
