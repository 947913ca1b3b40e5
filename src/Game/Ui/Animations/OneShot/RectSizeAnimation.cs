namespace Game;

/// <summary>Changes width and height of its node. An axis that does not take part keeps the size that it has.</summary>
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

    public override void SetInBegin() => rectTransform!.Size = BeginSize;
    protected override void SetShowImmediately() => rectTransform!.Size = EndSize;
    protected override void SetHideImmediately() => rectTransform!.Size = BeginSize;
    protected override Tween CreateShowTween() => rectTransform!.SizeTo(EndSize, ShowDuration);
    protected override Tween CreateHideTween() => rectTransform!.SizeTo(BeginSize, HideDuration);

    protected override void Wake()
    {
        rectTransform = Node.Rect;
        targetWidthSize = widthSize;
        targetHeightSize = heightSize;
        base.Wake();
    }

    private Vector2 BeginSize => SizeWith(targetWidthSize.beginSize, targetHeightSize.beginSize);
    private Vector2 EndSize => SizeWith(targetWidthSize.endSize, targetHeightSize.endSize);

    private Vector2 SizeWith(float width, float height)
    {
        var size = rectTransform!.Size;
        return new Vector2(isNeedChangeWidth ? width : size.X, isNeedChangeHeight ? height : size.Y);
    }
}
