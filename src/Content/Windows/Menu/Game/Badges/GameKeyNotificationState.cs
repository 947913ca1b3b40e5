namespace Content;

/// <summary>Marks one of the keys beside Play while something waits behind it.</summary>
public sealed class GameKeyNotificationState(
    NotificationInfo info, SharedNotificationInfo sharedInfo, Func<GameMenuWindow, CustomButton> key, Func<bool> isAvailable, bool marksMenuButton)
    : NotificationState(info, sharedInfo)
{
    protected override bool MarksMenuButton => marksMenuButton;

    public override bool IsAnyAvailable() => isAvailable();

    protected override void UpdateAlerts()
    {
        if (FindPart<GameMenuController>()?.GameMenuWindow is { } window)
            Mark(key(window).Node, isAvailable());
    }
}
