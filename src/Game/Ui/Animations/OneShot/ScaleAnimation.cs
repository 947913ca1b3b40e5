namespace Game;

/// <summary>Grows and shrinks its node.</summary>
public sealed class ScaleAnimation : BaseAnimation
{
    public float beginScale, endScale = 1;

    private float? currentEndScale;

    /// <summary>Setting it leaves the authored value alone.</summary>
    public float EndScale
    {
        get => currentEndScale ?? endScale;
        set => currentEndScale = value;
    }

    public override void SetInBegin() => SetScale(beginScale);
    protected override void SetShowImmediately() => SetScale(EndScale);
    protected override void SetHideImmediately() => SetScale(beginScale);
    protected override Tween CreateShowTween() => Node.ScaleTo(EndScale, ShowDuration);
    protected override Tween CreateHideTween() => Node.ScaleTo(beginScale, HideDuration);

    private void SetScale(float scale) => Node.LocalScale = new Vector3(scale);
}
