using SkiaSharp;

namespace Content;

/// <summary>Dims what lies below a window and keeps presses from it.</summary>
public sealed class Dimmer : Painted
{
    private readonly float strength;

    public Dimmer(float strength = 0.6f)
    {
        this.strength = strength;
        CatchesPresses = true;
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        using var paint = new SKPaint { Color = Colours.Shade.Fade(strength).ToSk() };
        canvas.DrawRect(room, paint);
    }
}
