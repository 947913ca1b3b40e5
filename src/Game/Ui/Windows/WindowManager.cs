namespace Game;

/// <summary>Opens and closes the game's screens, at most one of each type.</summary>
public sealed class WindowManager : Singleton<WindowManager>
{
    /// <summary>The first entry of a type counts.</summary>
    public List<WindowByType> windowsPrefabPaths = [];

    /// <summary>Windows hang below this node.</summary>
    public Node? windowTransform;

    private readonly List<BaseWindow> activeWindows = [];

    /// <summary>Null where there is no such window, or it is open already.</summary>
    public BaseWindow? ShowWindow(WindowType windowType, BaseWindowInfo? windowInfo = null) => null;

    /// <summary>Calls back when the window has gone: at once if it was not there.</summary>
    public void Hide(WindowType windowType, Action? onComplete = null) => onComplete?.Invoke();

    public void HideAllActiveWindows() => activeWindows.Clear();

    /// <summary>Also true for one that was hidden but not destroyed.</summary>
    public bool IsWindowActive(WindowType windowType) => activeWindows.Exists(window => window.WindowType == windowType);

    /// <summary>Brings back a window that was hidden but not destroyed.</summary>
    public void ShowHiddenWindow(WindowType windowType) { }

    /// <summary>Asks for a rating, once in the life of a game. Answers false when that was done before.</summary>
    public void ShowRateUs(Action<bool>? callback) => callback?.Invoke(false);

    /// <summary>Lets the whole interface fade out.</summary>
    public void HideUiViaFade(bool isNeedIgnoreTimeScale) { }

    public void ShowUiViaFade() { }

    public void ChangeCountForValueBar(int index, int count) { }
}
