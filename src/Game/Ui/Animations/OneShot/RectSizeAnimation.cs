namespace Game;

/// <summary>Changes width and height of its node. An axis that does not take part keeps its length, which may be a share of its parent's.</summary>
public sealed class RectSizeAnimation : BaseAnimation
{
    public readonly record struct RectDeltaSize(float beginSize, float endSize);

    public bool isNeedChangeWidth, isNeedChangeHeight;
    public RectDeltaSize widthSize, heightSize;

    private RectDeltaSize targetWidthSize, targetHeightSize;
    private Rect? rectTransform;

    public override bool CanShow => base.CanShow && rectTransform is not null;
    public override bool CanHide => base.CanHide && rectTransform is not null;

    public void RewriteWidthSize(float newBeginSize, float newEndSize)
    {
        targetWidthSize = new RectDeltaSize(newBeginSize, newEndSize);
        TrySetInBegin();
    }

    public void RewriteHeightSize(float newBeginSize, float newEndSize)
    {
        targetHeightSize = new RectDeltaSize(newBeginSize, newEndSize);
        TrySetInBegin();
    }

    /// <summary>Only while it is hidden.</summary>
    public void TrySetInBegin()
    {
        if (!IsShow && setInBegin)
            SetInBegin();
    }

    public override void SetInBegin() => Resize(BeginSize);
    protected override void SetShowImmediately() => Resize(EndSize);
    protected override void SetHideImmediately() => Resize(BeginSize);
    protected override Tween CreateShowTween() => ResizeTo(EndSize, ShowDuration);
    protected override Tween CreateHideTween() => ResizeTo(BeginSize, HideDuration);

    protected override void Wake()
    {
        rectTransform = Node.Rect;
        targetWidthSize = widthSize;
        targetHeightSize = heightSize;
        base.Wake();
    }

    private Vector2 BeginSize => new(targetWidthSize.beginSize, targetHeightSize.beginSize);
    private Vector2 EndSize => new(targetWidthSize.endSize, targetHeightSize.endSize);

    private Tween ResizeTo(Vector2 size, float seconds) =>
        Tweens.To(this, static animation => animation.rectTransform!.Size, static (animation, value) => animation.Resize(value), size, seconds);

    private void Resize(Vector2 size)
    {
        if (isNeedChangeWidth)
            rectTransform!.Width = size.X;
        if (isNeedChangeHeight)
            rectTransform!.Height = size.Y;
    }
}
