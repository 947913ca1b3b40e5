namespace Game;

/// <summary>Shows by small badges what the player can do in the menu. Of several on one button only the first in its queue is seen.</summary>
public sealed class MenuNotificationsController : Singleton<MenuNotificationsController>
{
    /// <summary>Things become free with time.</summary>
    public event Action? OnSecondPassed;

    /// <summary>Without it there are no badges.</summary>
    public SharedNotificationInfo? sharedNotificationInfo;

    /// <summary>In the order in which they hear of changes.</summary>
    public List<NotificationInfo> notificationInfos = [];

    private readonly Dictionary<Node, List<QueuedAlert>> queuedAlerts = [];
    private readonly List<INotificationable> notifications = [];

    /// <summary>Called by the menu before its first part is entered.</summary>
    public void Initialize()
    {
        if (sharedNotificationInfo is null)
            return;
        foreach (var info in notificationInfos)
            notifications.Add(info.CreateState(sharedNotificationInfo));
        foreach (var notification in notifications)
            notification.Initialize();
        Run(CountSeconds());
    }

    /// <param name="parent">The button or card whose queue it joins.</param>
    /// <param name="place">Where it lies.</param>
    public AlertElement CreateAlert(NotificationPriority priority, int order, Node parent, Node place)
    {
        if (!queuedAlerts.TryGetValue(parent, out var queue))
            queuedAlerts[parent] = queue = [];
        queue.RemoveAll(static waiting => !waiting.Alert.Exists());
        var alert = sharedNotificationInfo!.alertPrefab.Create(place);
        alert.Node.IsOn = false;
        if (priority == NotificationPriority.None)
            return alert;
        var headOrder = queue is [{ Priority: NotificationPriority.High } head, ..] ? head.Order : 0;
        var turn = priority switch
        {
            NotificationPriority.High when order >= headOrder => 0,
            NotificationPriority.Low => queue.Count,
            _ => Math.Min(1, queue.Count),
        };
        queue.Insert(turn, new QueuedAlert(alert, priority, order));
        ShowFirst(queue);
        return alert;
    }

    public void ReleaseAlert(Node parent, AlertElement element)
    {
        if (element.Exists())
            element.Node.Destroy();
        if (!queuedAlerts.TryGetValue(parent, out var queue))
            return;
        queue.RemoveAll(static waiting => !waiting.Alert.Exists());
        ShowFirst(queue);
    }

    protected override void Destroyed()
    {
        foreach (var notification in notifications)
            notification.Dispose();
    }

    private static void ShowFirst(List<QueuedAlert> queue)
    {
        for (var turn = 0; turn < queue.Count; turn++)
            queue[turn].Alert.Node.IsOn = turn == 0;
    }

    private IEnumerator<Wait> CountSeconds()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1);
            OnSecondPassed?.Invoke();
        }
    }

    private readonly record struct QueuedAlert(AlertElement Alert, NotificationPriority Priority, int Order);
}
