namespace Content;

/// <summary>A badge that comes and goes: for whoever marks something by hand, where no rule of the menu does.</summary>
public sealed class MenuNotificationItem : Component
{
    public NotificationType notificationType;
    public required BaseAnimation showAnimation;

    public NotificationType NotificationType => notificationType;

    public void Show() => showAnimation.Show();

    public void Hide(bool shouldDestroy) => showAnimation.Hide(callback: shouldDestroy ? Node.Destroy : null);
}
