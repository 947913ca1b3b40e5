using SkiaSharp;

namespace Content;

/// <summary>Dims the whole screen below a window and keeps presses from it. With a <see cref="Window"/> it stays bright there.</summary>
public sealed class Dimmer : Painted, ILateStep
{
    private readonly float strength;
    private (Vector3 Place, Vector2 Size) shown;

    public Dimmer(float strength = 0.6f)
    {
        this.strength = strength;
        Rect = Rect.OverScreen();
        CatchesPresses = true;
    }

    /// <summary>The rectangle of a child; whoever moves or resizes it moves the bright place.</summary>
    public Rect? Window { get; init; }

    /// <summary>Of the bright place's corners.</summary>
    public float Radius { get; init; } = 60;

    void ILateStep.LateStep()
    {
        if (Window is null)
            return;
        var now = (Window.PointAt(Spot.TopLeft), Window.Size);
        if (now == shown)
            return;
        shown = now;
        Changed();
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        if (Window is not null)
            CutOut(canvas, Window);
        using var paint = new SKPaint { Color = Colours.Shade.Fade(strength).ToSk() };
        canvas.DrawRect(room, paint);
    }

    private void CutOut(SKCanvas canvas, Rect window)
    {
        var corner = Node.ToLocalPoint(window.PointAt(Spot.TopLeft));
        using var bright = new SKRoundRect(SKRect.Create(corner.X, -corner.Y, window.Size.X, window.Size.Y), Radius);
        canvas.ClipRoundRect(bright, SKClipOperation.Difference, antialias: true);
    }
}
