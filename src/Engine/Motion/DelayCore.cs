namespace Engine;

/// <summary>Waits, then calls. Its delay is its length, so that it can also call in rounds.</summary>
internal sealed class DelayCore : TweenCore
{
    public override float Delay
    {
        get => 0;
        set => Length = MathF.Max(0, value);
    }

    public override void Recycle()
    {
        base.Recycle();
        Spares<DelayCore>.Give(this);
    }
}
