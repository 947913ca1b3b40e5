namespace Content;

/// <summary>What developers change in every scene. Each scene adds its own.</summary>
public abstract partial class BaseDebugWindow : BaseWindow
{
    public required Button closeButton, reloadSceneButton;
    public required Toggle isDataFromPlexa;

    /// <summary>Closing it begins the scene anew.</summary>
    public bool isNeedReloadOnClose;

    static BaseDebugWindow() => App.AtReset(static () => (OnShown, OnHidden, IsLevelFromDebug) = (null, null, false));

    /// <summary>One begins to come in.</summary>
    public static event Action? OnShown;

    /// <summary>One begins to go.</summary>
    public static event Action? OnHidden;

    /// <summary>The scene that is loaded anew.</summary>
    protected abstract string SceneName { get; }

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        OnShown?.Invoke();
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        OnHidden?.Invoke();
    }

    public void ReloadGameScene()
    {
        AbTestController.ResetCachedValues();
        Scenes.Load(SceneName);
    }

    /// <summary>A new player. The game starts anew, as much of the old one is still known, and must not be written again on the way out.</summary>
    public static void ResetPrefs()
    {
        SaveManager.Clear();
        CustomPrefs.DeleteAll();
        CustomPrefs.IsSavingEnabled = false;
        Device.Restart();
    }

    protected override void Wake()
    {
        closeButton.Clicked += _ => Close();
        Link(isDataFromPlexa, PlexaController.IsFromPlexa, isOn =>
        {
            PlexaController.IsFromPlexa = isOn;
            ReloadGameScene();
        });
        reloadSceneButton.Clicked += _ => ReloadGameScene();
        SetupLevels();
    }

    protected void Close()
    {
        if (isNeedReloadOnClose)
            ReloadGameScene();
        else
            Hide();
    }

    protected static void Link(Toggle toggle, bool isOn, Action<bool> write)
    {
        toggle.IsSet = isOn;
        toggle.Changed += write;
    }
}
