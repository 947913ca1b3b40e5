namespace Game;

/// <summary>Moves its node along an offset, as far as the curve says. A curve that does not return carries it on with each cycle.</summary>
public sealed class LoopLocalMoveUiAnimation : BaseLoopAnimation
{
    public Vector2 offset;

    private Vector2 beginPosition;

    public override void StartAnimation()
    {
        beginPosition = Node.Rect.AnchoredPosition;
        base.StartAnimation();
    }

    protected override Tween CreateOneCycleTween() =>
        Tweens.Value(this, 0f, 1f, Duration, static (loop, value) => loop.Node.Rect.AnchoredPosition = loop.beginPosition + loop.offset * value);
}
