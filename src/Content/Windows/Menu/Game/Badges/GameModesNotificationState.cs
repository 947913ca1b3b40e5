namespace Content;

/// <summary>Marks the way to other game modes while one of them can be played.</summary>
public sealed class GameModesNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : NotificationState(info, sharedInfo)
{
    public override bool IsAnyAvailable() => ModesUtility.IsModesAvailable
        && AbTestController.ModeRemoteInfos.availableModes.Any(static mode => SaveManager.GetModeSavedInfo(mode).remainingAttemptsCount > 0);

    protected override void UpdateAlerts() => Mark(FindPart<GameMenuController>()?.GameMenuWindow?.ModesButton.Node, IsAnyAvailable());
}
