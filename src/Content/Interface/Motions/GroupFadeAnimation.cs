namespace Content;

/// <summary>Fades its node with all that lies on it.</summary>
public sealed class GroupFadeAnimation : BaseAnimation
{
    public float beginAlpha;

    private Group Group => Node.Need<Group>();

    public override void SetInBegin() => Group.Alpha = beginAlpha;
    protected override void SetShowImmediately() => Group.Alpha = 1;
    protected override void SetHideImmediately() => Group.Alpha = beginAlpha;
    protected override Tween CreateShowTween() => Group.FadeTo(1, ShowDuration);
    protected override Tween CreateHideTween() => Group.FadeTo(beginAlpha, HideDuration);
}
