namespace Content;

/// <summary>Says that enough has come in while the player was away.</summary>
public sealed class IdleRewardNotificationIState(NotificationInfo info, SharedNotificationInfo sharedInfo, float notifyAfterSecondsTime)
    : NotificationState(info, sharedInfo)
{
    protected override bool MarksMenuButton => false;

    public override bool IsAnyAvailable() =>
        IdleRewardGenerator.IsIdleRewardWorking && IdleRewardGenerator.TotalSecondsPassedFromClaim >= notifyAfterSecondsTime;

    protected override void UpdateAlerts()
    {
        if (FindPart<GameMenuController>()?.GameMenuWindow is { } window)
            Mark(window.IdleRewardButton.Node, IsAnyAvailable());
    }
}
