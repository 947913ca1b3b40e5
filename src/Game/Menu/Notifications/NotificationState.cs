namespace Game;

/// <summary>Decides where one kind of badge appears: on its part's button in the bar, and on whatever each kind marks within the part.</summary>
public abstract class NotificationState<TInfo> : INotificationable where TInfo : NotificationInfo
{
    protected readonly TInfo info;
    protected readonly SharedNotificationInfo sharedInfo;

    private AlertElement? menuButtonAlert;

    protected NotificationState(TInfo info, SharedNotificationInfo sharedInfo)
    {
        (this.info, this.sharedInfo) = (info, sharedInfo);
        sharedInfo.mainMenuManager.OnMenuPartChanged += MainMenuManager_OnMenuPartChanged;
    }

    public virtual void Initialize() => UpdateMenuButtonAlert();

    public void Dispose()
    {
        ReleaseUnmanagedResources();
        GC.SuppressFinalize(this);
    }

    /// <summary>The part has something to show.</summary>
    public abstract bool IsAnyAvailable();

    /// <summary>Kinds that listen to others stop here. Twice does no harm.</summary>
    protected virtual void ReleaseUnmanagedResources() => sharedInfo.mainMenuManager.OnMenuPartChanged -= MainMenuManager_OnMenuPartChanged;

    protected abstract void MainMenuManager_OnMenuPartChanged(MenuPartType partType);

    protected void UpdateMenuButtonAlert()
    {
        if (IsAnyAvailable())
            CreateMenuButtonAlert();
        else
            ReleaseMenuButtonAlert();
    }

    protected void CreateMenuButtonAlert()
    {
        if (menuButtonAlert.Exists() || sharedInfo.mainMenuManager.GetMenuPartButtonTransform(info.partType) is not { } button)
            return;
        menuButtonAlert = MenuNotificationsController.Instance.CreateAlert(info.priority, info.order, button.Node, button.AlertRect.Node);
        menuButtonAlert.Show(info, info.mainMenuOffset);
    }

    protected void ReleaseMenuButtonAlert()
    {
        if (menuButtonAlert.Exists() && sharedInfo.mainMenuManager.GetMenuPartButtonTransform(info.partType) is { } button)
            ReleaseAlert(button.Node, menuButtonAlert);
        menuButtonAlert = null;
    }

    /// <summary>On a button or card.</summary>
    protected AlertElement CreateAlert(Node parent)
    {
        var alert = MenuNotificationsController.Instance.CreateAlert(info.priority, info.order, parent, parent);
        alert.Show(info, info.panelOffset);
        alert.Node.LocalScale = new Vector3(info.scale);
        return alert;
    }

    protected static void ReleaseAlert(Node parent, AlertElement element)
    {
        if (MenuNotificationsController.IsInstanceExist)
            MenuNotificationsController.Instance.ReleaseAlert(parent, element);
    }
}
