using SkiaSharp;

namespace Content;

/// <summary>Light from above on a quiet pattern of stars, for screens that have no world behind them.</summary>
public sealed class Backdrop : Painted
{
    private const float Step = 150;

    private readonly Colour centre, middle, edge;

    public Backdrop(Colour centre, Colour middle, Colour edge)
    {
        this.centre = centre;
        this.middle = middle;
        this.edge = edge;
        Rect = Rect.OverScreen();
    }

    public static Backdrop Warm() => new(0xFFD27A, 0xF29A45, 0xD9692F);

    public static Backdrop Night() => new(0x8A4B8F, 0x4A2A63, 0x251536);

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        var glow = new SKPoint(room.MidX, room.Top + room.Height * 0.34f);
        using var shader = Gradient.Round(glow, MathF.Max(room.Width, room.Height) * 0.75f, centre, middle, edge, 0.5f);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);

        using var star = Shape.StarPath(0, 0, 30, 15, 5);
        using var light = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(17) };
        var row = 0;
        for (var y = room.Top + 40; y < room.Bottom + Step; y += Step * 0.72f, row++)
        {
            for (var x = room.Left + row % 2 * Step / 2; x < room.Right + Step; x += Step)
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.DrawPath(star, light);
                canvas.Restore();
            }
        }
    }
}
