namespace Game;

/// <summary>Sweeps a light across its node, from the lower left corner of its range to the upper right.</summary>
public sealed class FlareUiAnimation : BaseLoopAnimation
{
    public required Rect flareRectTransform;

    /// <summary>Anchored positions.</summary>
    public MinMaxValue minMaxPositionX = new(), minMaxPositionY = new();

    public override void StartAnimation()
    {
        flareRectTransform.AnchoredPosition = new Vector2(minMaxPositionX.minValue, minMaxPositionY.minValue);
        base.StartAnimation();
    }

    protected override Tween CreateOneCycleTween() =>
        flareRectTransform.MoveTo(new Vector2(minMaxPositionX.maxValue, minMaxPositionY.maxValue), Duration);
}
