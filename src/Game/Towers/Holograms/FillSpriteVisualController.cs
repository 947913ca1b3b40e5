namespace Game;

/// <summary>A flat picture that fills from below.</summary>
public sealed class FillSpriteVisualController : BaseVisualController
{
    public required WorldPicture sprite;

    /// <summary>How full it looks just before the last piece is paid.</summary>
    public float endValue = 1;

    public override void Initialize(int upgradeNumber) => ChangeFactor(0);

    public override void ChangeFactor(float factor) => sprite.Fill = factor >= 1 ? 1 : Math.Max(factor, 0) * endValue;
}
