using SkiaSharp;

namespace Engine;

/// <summary>A panel of any size, drawn from its style.</summary>
public sealed class Panel(PanelStyle style) : Painted
{
    public PanelStyle Style
    {
        get => style;
        set => Change(ref style, value);
    }

    /// <summary>From 0, raised, to 1, pushed down onto its lip.</summary>
    public float Press
    {
        get => press;
        set => Change(ref press, value);
    }
    private float press;

    /// <summary>A little brighter: the mouse is over it.</summary>
    public bool IsLit
    {
        get => isLit;
        set => Change(ref isLit, value);
    }
    private bool isLit;

    protected override float Bleed => style.Bleed;

    protected override void Paint(SKCanvas canvas, SKRect room) => PanelPainter.Paint(canvas, room, isLit ? style.Lit : style, press);
}
