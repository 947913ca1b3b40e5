namespace Engine;

/// <summary>Waits, then calls. Its delay is its length, so that it can also call in rounds.</summary>
internal sealed class DelayCore : TweenCore
{
    public override void SetDelay(float seconds) => Length = MathF.Max(0, seconds);

    public override void Recycle()
    {
        base.Recycle();
        Spares<DelayCore>.Give(this);
    }
}
