namespace Content;

/// <summary>Springs open whenever its node is switched on, however late after the others it may come.</summary>
public sealed class Popping(float delay = 0, float seconds = 0.36f) : Component
{
    private const float From = 0.6f;

    protected override void Enable()
    {
        Node.LocalScale = delay > 0 ? Vector3.Zero : new Vector3(From);
        Node.ScaleTo(1, seconds).SetDelay(delay).SetEase(Springs.Overshoot).SetClock(TweenClock.Real).SetId(this)
            .OnBegin(Node, static node => node.LocalScale = new Vector3(From));
    }

    protected override void Disable()
    {
        Tweens.Kill(this);
        Node.LocalScale = Vector3.One;
    }
}
