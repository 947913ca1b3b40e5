namespace Content;

/// <summary>Opens from a line, for what lies across the whole screen, and closes to one.</summary>
public sealed class Unrolling : BaseAnimation
{
    private static readonly Vector3 line = new(1, 0, 1);

    public override void SetInBegin() => Node.LocalScale = line;
    protected override void SetShowImmediately() => Node.LocalScale = Vector3.One;
    protected override void SetHideImmediately() => Node.LocalScale = line;
    protected override Tween CreateShowTween() => Node.ScaleTo(Vector3.One, ShowDuration);
    protected override Tween CreateHideTween() => Node.ScaleTo(line, HideDuration);
}
