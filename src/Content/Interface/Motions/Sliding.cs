namespace Content;

/// <summary>Comes in from beside its place whenever its node is switched on.</summary>
public sealed class Sliding(Vector2 from, float delay = 0, float seconds = 0.42f) : Component
{
    private Vector2 place;

    protected override void Enable()
    {
        place = Node.Rect.AnchoredPosition;
        Node.Rect.AnchoredPosition = place + from;
        Node.Rect.MoveTo(place, seconds).SetDelay(delay).SetEase(Springs.Overshoot).SetClock(TweenClock.Real).SetId(this);
    }

    protected override void Disable()
    {
        if (Tweens.Any(this))
            Node.Rect.AnchoredPosition = place;
        Tweens.Kill(this);
    }
}
