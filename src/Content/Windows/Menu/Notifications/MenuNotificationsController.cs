using Content.MetaTutorial;

namespace Content;

/// <summary>Shows by small badges what the player can do in the menu. Of several on one button only the first in its queue is seen.</summary>
public sealed class MenuNotificationsController : Singleton<MenuNotificationsController>
{
    /// <summary>Without it there are no badges.</summary>
    public SharedNotificationInfo? sharedNotificationInfo;

    public List<NotificationInfo> notificationInfos = [];

    private readonly Dictionary<Node, List<QueuedAlert>> queuedAlerts = [];
    private readonly List<NotificationState> notifications = [];
    private bool hasChanged;

    /// <summary>Called by the menu before its first part is entered.</summary>
    public void Initialize()
    {
        if (sharedNotificationInfo is null)
            return;
        foreach (var info in notificationInfos)
            notifications.Add(info.createState(info, sharedNotificationInfo));
        sharedNotificationInfo.mainMenuManager.OnMenuPartChanged += _ => hasChanged = true;
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyManager_OnCurrencyPrefsValueChanged;
        BaseWindow.OnHided += BaseWindow_OnHided;
        Run(KeepUpToDate());
    }

    /// <param name="parent">The button or card whose queue it joins.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="offset">from the middle of that place, in shares of its size</param>
    public AlertElement CreateAlert(NotificationInfo info, Node parent, Node place, Vector2 offset)
    {
        if (!queuedAlerts.TryGetValue(parent, out var queue))
            queuedAlerts[parent] = queue = [];
        queue.RemoveAll(static waiting => !waiting.Alert.Exists());
        var alert = new AlertElement(info, offset);
        alert.Node.IsOn = false;
        place.Children.Add(alert);
        if (info.priority == NotificationPriority.None)
            return alert;
        var turn = info.priority switch
        {
            NotificationPriority.High => queue.FindIndex(waiting => waiting.Priority < NotificationPriority.High || waiting.Order <= info.order),
            NotificationPriority.Medium => queue.FindIndex(Math.Min(1, queue.Count), static waiting => waiting.Priority < NotificationPriority.High),
            _ => -1,
        };
        queue.Insert(turn < 0 ? queue.Count : turn, new QueuedAlert(alert, info.priority, info.order));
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
        CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyManager_OnCurrencyPrefsValueChanged;
        BaseWindow.OnHided -= BaseWindow_OnHided;
        foreach (var notification in notifications)
            notification.Dispose();
    }

    private static void ShowFirst(List<QueuedAlert> queue)
    {
        for (var turn = 0; turn < queue.Count; turn++)
            queue[turn].Alert.Node.IsOn = turn == 0;
    }

    /// <summary>Whatever the player does in the menu ends in one of these; and things become free with time.</summary>
    private IEnumerator<Wait> KeepUpToDate()
    {
        while (true)
        {
            var next = Clock.RealSeconds + 1;
            var isFree = MetaTutorialController.IsFreeTutorialStage;
            hasChanged = false;
            foreach (var parent in queuedAlerts.Keys)
            {
                if (!parent.Exists())
                    queuedAlerts.Remove(parent);
            }
            foreach (var notification in notifications)
                notification.Refresh();
            while (!hasChanged && isFree == MetaTutorialController.IsFreeTutorialStage && Clock.RealSeconds < next)
                yield return Wait.Frame;
        }
    }

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType type, int amount) => hasChanged = true;

    private void BaseWindow_OnHided(BaseWindow window) => hasChanged = true;

    private readonly record struct QueuedAlert(AlertElement Alert, NotificationPriority Priority, int Order);
}
