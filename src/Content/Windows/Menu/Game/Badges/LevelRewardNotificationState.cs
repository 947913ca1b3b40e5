namespace Content;

/// <summary>Says that cleared waves have earned something.</summary>
public sealed class LevelRewardNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : NotificationState(info, sharedInfo)
{
    protected override bool MarksMenuButton => false;

    public override bool IsAnyAvailable() => WaveRewardGenerator.IsAnyRewardAvailable;

    protected override void UpdateAlerts()
    {
        if (FindPart<GameMenuController>()?.GameMenuWindow is { } window)
            Mark(window.WaveRewardButton.Node, IsAnyAvailable());
    }
}
