namespace Content;

public delegate NotificationState NotificationMaker(NotificationInfo info, SharedNotificationInfo sharedInfo);

/// <summary>A kind of badge: where it appears, how it looks, and which one it gives way to.</summary>
public sealed class NotificationInfo
{
    /// <summary>The part of the menu whose button in the bar carries one, too.</summary>
    public MenuPartType partType;
    public NotificationPriority priority;

    /// <summary>Among those of high priority: the highest is seen.</summary>
    public int order;

    /// <summary>From the middle of what is marked, in shares of its size.</summary>
    public Vector2 mainMenuOffset = new(0.5f, 0), panelOffset = new(0.5f);

    /// <summary>Within its part; in the bar all are alike.</summary>
    public float scale = 1;
    public IPicture? alertIconSprite, alertBackgroundSprite;

    /// <summary>The key of a text.</summary>
    public string? alertText;

    /// <summary>Whoever decides what is marked. Lives as long as the menu.</summary>
    public required NotificationMaker createState;
}
