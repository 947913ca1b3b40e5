namespace Game;

/// <summary>Hides the whole interface, or covers it.</summary>
public sealed partial class WindowManager : ILateStep
{
    private static bool isNeedDisableUi;

    /// <summary>A full-screen cover.</summary>
    public Transition? transition;

    public TweenAnimationInfo showHideUiAnimationInfo = new();

    private readonly object showHideObjectId = new();

    static WindowManager() => App.AtReset(static () => isNeedDisableUi = false);

    /// <summary>A developer's switch for pictures of the game alone. The developers' own windows stay.</summary>
    public static bool IsNeedDisableUi
    {
        get => isNeedDisableUi;
        set
        {
            isNeedDisableUi = value;
            if (IsInstanceExist)
                Instance.SetWindowsVisible(!value);
        }
    }

    /// <summary>Lets the whole interface fade out. What goes out of sight cannot be pressed any more.</summary>
    public void HideUiViaFade(bool isNeedIgnoreTimeScale) =>
        Fade(0).SetClock(isNeedIgnoreTimeScale ? TweenClock.Real : TweenClock.Game);

    public void ShowUiViaFade() => Fade(1);

    /// <summary>Covers all, lets the caller work behind the cover, and uncovers.</summary>
    public void PlayTransition(Action? shownCallback = null) => transition?.Play(shownCallback);

    public void ShowTransition() => transition?.Show();

    public void HideTransition() => transition?.Hide();

    /// <summary>Windows that open meanwhile would fade in.</summary>
    void ILateStep.LateStep()
    {
        if (isNeedDisableUi)
            SetWindowsVisible(false);
    }

    private void SetWindowsVisible(bool areVisible)
    {
        foreach (var window in activeWindows)
            SetVisible(window, areVisible);
    }

    private static void SetVisible(BaseWindow window, bool isVisible)
    {
        if (window.WindowType is not (WindowType.Debug or WindowType.TabsDebug))
            GroupOf(window.Node).Alpha = isVisible ? 1 : 0;
    }

    private static Group GroupOf(Node node)
    {
        if (node.Get<Group>() is not { } group)
            node.Components.Add(group = new Group());
        return group;
    }

    private Tween Fade(float alpha)
    {
        Tweens.Kill(showHideObjectId);
        var group = GroupOf(Node);
        group.CatchesPresses = alpha > 0;
        return showHideUiAnimationInfo.Setup(group.FadeTo(alpha, showHideUiAnimationInfo.Duration), showHideObjectId).LinkTo(Node);
    }
}
