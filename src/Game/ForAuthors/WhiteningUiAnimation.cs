namespace Game;

/// <summary>Lets a picture flash up from an alpha as the curve says.</summary>
public sealed class WhiteningUiAnimation : BaseLoopAnimation
{
    public Image whiteningImage = null!;
    public float beginAlpha;

    public override void StartAnimation()
    {
        SetAlpha(whiteningImage, beginAlpha);
        base.StartAnimation();
    }

    protected override Tween CreateOneCycleTween() => Tweens.Value(whiteningImage, 0f, 1f, Duration, SetAlpha);

    private static void SetAlpha(Image image, float alpha) => image.Colour = image.Colour.Fade(alpha);
}
