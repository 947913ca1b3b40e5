using Content.MetaTutorial;

namespace Content;

/// <summary>Decides where one kind of badge appears: on its part's button in the bar, and on whatever each kind marks within the part.</summary>
public abstract class NotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : IDisposable
{
    protected readonly NotificationInfo info = info;

    /// <summary>By what they lie on.</summary>
    private readonly Dictionary<Node, AlertElement> alerts = [];
    private AlertElement? menuButtonAlert;

    /// <summary>Off for what has only a button within the part.</summary>
    protected virtual bool MarksMenuButton => true;

    /// <summary>Not while a finger leads through the menu: nothing else could be pressed.</summary>
    private static bool CanCall => MetaTutorialController.IsFreeTutorialStage;

    /// <summary>Once a second, and in the frame after something has changed.</summary>
    public void Refresh()
    {
        foreach (var marked in alerts.Keys)
        {
            if (!marked.Exists())
                alerts.Remove(marked);
        }
        if (MarksMenuButton)
            UpdateMenuButtonAlert();
        UpdateAlerts();
    }

    /// <summary>Kinds that listen to others stop here. Twice does no harm.</summary>
    public virtual void Dispose() => GC.SuppressFinalize(this);

    /// <summary>The part has something to show.</summary>
    public abstract bool IsAnyAvailable();

    /// <summary>Marks what can be seen of the part now.</summary>
    protected abstract void UpdateAlerts();

    /// <summary>Gives a button or card its badge, or takes it away.</summary>
    /// <param name="isPale">it can wait</param>
    protected void Mark(Node? place, bool isWanted, bool isPale = false)
    {
        isWanted &= CanCall;
        if (!place.Exists())
            return;
        if (isWanted && !IsMarked(place))
            alerts[place] = CreateAlert(place);
        else if (!isWanted && alerts.Remove(place, out var alert) && alert.Exists())
            MenuNotificationsController.Instance.ReleaseAlert(place, alert);
        if (isWanted)
            alerts[place].IsPale = isPale;
    }

    protected bool IsMarked(Node place) => alerts.TryGetValue(place, out var alert) && alert.Exists();

    protected AlertElement CreateAlert(Node parent)
    {
        var alert = MenuNotificationsController.Instance.CreateAlert(info, parent, parent, info.panelOffset);
        alert.Node.LocalScale = new Vector3(info.scale);
        return alert;
    }

    protected T? FindPart<T>() where T : MenuPartController => sharedInfo.mainMenuManager.GetMenuPartController<T>();

    private void UpdateMenuButtonAlert()
    {
        var isWanted = CanCall && IsAnyAvailable();
        if (sharedInfo.mainMenuManager.GetMenuPartButtonTransform(info.partType) is not { } button || isWanted == menuButtonAlert.Exists())
            return;
        if (menuButtonAlert.Exists())
        {
            MenuNotificationsController.Instance.ReleaseAlert(button.Node, menuButtonAlert);
            menuButtonAlert = null;
            return;
        }
        menuButtonAlert = MenuNotificationsController.Instance.CreateAlert(info, button.Node, button.AlertRect.Node, info.mainMenuOffset);
    }
}
