namespace Content;

/// <summary>Fades its node with all that lies on it. Hidden, it lets presses through to what lies behind.</summary>
public sealed class GroupFadeAnimation : BaseAnimation
{
    /// <summary>What makes way for something else begins with 1 and ends with 0.</summary>
    public float beginAlpha, endAlpha = 1;

    private Group Group => Node.Need<Group>();

    public override void SetInBegin() => Set(isShown: false);
    protected override void SetShowImmediately() => Set(isShown: true);
    protected override void SetHideImmediately() => Set(isShown: false);
    protected override Tween CreateShowTween() => Fade(isShown: true, ShowDuration);
    protected override Tween CreateHideTween() => Fade(isShown: false, HideDuration);

    private void Set(bool isShown)
    {
        Group.CatchesPresses = isShown;
        Group.Alpha = isShown ? endAlpha : beginAlpha;
    }

    private Tween Fade(bool isShown, float seconds)
    {
        Group.CatchesPresses = isShown;
        return Group.FadeTo(isShown ? endAlpha : beginAlpha, seconds);
    }
}
