namespace Game;

/// <summary>Blinks: the curve says how much of the alpha is seen.</summary>
public sealed class LoopFadeAnimation : BaseLoopAnimation
{
    public float beginFade = 1;

    /// <summary>The one on its node, unless set.</summary>
    public Painted? graphic;

    private Painted Graphic => graphic ??= Node.Need<Painted>();

    protected override Tween CreateOneCycleTween() =>
        Tweens.Value(this, 0f, 1f, Duration, static (loop, value) => loop.Graphic.Colour = loop.Graphic.Colour.Fade(loop.beginFade * value));
}
