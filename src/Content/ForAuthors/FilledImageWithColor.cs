namespace Content;

/// <summary>A picture that fills up to a share, and tells by its colour how much that is.</summary>
public sealed class FilledImageWithColor
{
    public Image image = null!;

    /// <summary>Of much and of little.</summary>
    public Colour startColor = Colour.White, endColor = Colour.White;
    public TweenAnimationInfo changeHealthAnimationInfo = new();

    private readonly object changeFactorObjectId = new();

    /// <param name="callback">with each value on the way</param>
    public void ChangeFillAmount(float healthFactor, Action<float> callback)
    {
        KillTween();
        changeHealthAnimationInfo.Setup(Tweens.Value(image.Fill, healthFactor, changeHealthAnimationInfo.Duration, callback), changeFactorObjectId);
    }

    public void ChangeColor(float factor) => image.Colour = Colour.Lerp(endColor, startColor, Math.Clamp(factor, 0, 1));

    public void KillTween() => Tweens.Kill(changeFactorObjectId);
}
