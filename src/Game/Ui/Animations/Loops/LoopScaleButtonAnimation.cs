namespace Game;

/// <summary>Pulses: the curve says how large its node is, mostly around 1.</summary>
public sealed class LoopScaleButtonAnimation : BaseLoopAnimation
{
    public float beginScale = 1;

    private float? currentBeginScale;

    /// <summary>Setting it leaves the authored value alone.</summary>
    public float BeginScale
    {
        get => currentBeginScale ?? beginScale;
        set => currentBeginScale = value;
    }

    protected override Tween CreateOneCycleTween() =>
        Tweens.Value(this, 0f, 1f, Duration, static (loop, value) => loop.Node.LocalScale = new Vector3(loop.BeginScale * value));
}
