namespace Game;

/// <summary>Moves its node in from an offset, or out to it.</summary>
public sealed class LocalMoveAnimation : BaseAnimation
{
    public Vector2 offset;

    /// <summary>Rests in place when hidden, and by the offset aside when shown; else the other way round.</summary>
    public bool isEndOffset;

    private Vector2 beginPosition, startAnchoredPosition;
    private Rect? rectTransform;

    public Vector2 EndPosition { get; set; }

    public override bool CanShow => base.CanShow && rectTransform is not null;
    public override bool CanHide => base.CanHide && rectTransform is not null;

    public void RewriteOffset(Vector2 newOffset)
    {
        SetEnds(newOffset);
        if (!isEndOffset && !IsShow && setInBegin)
            SetInBegin();
    }

    public override void SetInBegin() => rectTransform!.AnchoredPosition = beginPosition;
    protected override void SetShowImmediately() => rectTransform!.AnchoredPosition = EndPosition;
    protected override void SetHideImmediately() => rectTransform!.AnchoredPosition = beginPosition;
    protected override Tween CreateShowTween() => rectTransform!.MoveTo(EndPosition, ShowDuration);
    protected override Tween CreateHideTween() => rectTransform!.MoveTo(beginPosition, HideDuration);

    protected override void Wake()
    {
        rectTransform = Node.Rect;
        startAnchoredPosition = rectTransform.AnchoredPosition;
        SetEnds(offset);
        base.Wake();
    }

    private void SetEnds(Vector2 currentOffset)
    {
        var aside = startAnchoredPosition + currentOffset;
        (beginPosition, EndPosition) = isEndOffset ? (startAnchoredPosition, aside) : (aside, startAnchoredPosition);
    }
}
