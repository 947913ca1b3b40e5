namespace Game;

/// <summary>Colours the picture or text on its node.</summary>
public sealed class ColorAnimation : BaseAnimation
{
    public Colour color = Colour.White;

    /// <summary>The colour is that of the shown state, and the authored one that of the hidden; else the other way round.</summary>
    public bool isEndColor;

    private Painted graphic = null!;
    private Colour startColor, endColor;

    public override void SetInBegin() { }
    protected override void SetShowImmediately() => graphic.Colour = endColor;
    protected override void SetHideImmediately() => graphic.Colour = startColor;
    protected override Tween CreateShowTween() => graphic.ColourTo(endColor, ShowDuration);
    protected override Tween CreateHideTween() => graphic.ColourTo(startColor, HideDuration);

    protected override void Wake()
    {
        graphic = Node.Need<Painted>();
        (startColor, endColor) = isEndColor ? (graphic.Colour, color) : (color, graphic.Colour);
        graphic.Colour = startColor;
        base.Wake();
    }
}
