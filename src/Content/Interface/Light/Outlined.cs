using SkiaSharp;

namespace Content;

/// <summary>A flat shape with the ink line that everything here has.</summary>
public static class Outlined
{
    private const float Line = 10; // half of it is covered by the shape

    public static void Draw(SKCanvas canvas, SKPath shape, Colour ink, Colour fill)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeWidth = Line, StrokeJoin = SKStrokeJoin.Round };
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.Color = ink.ToSk();
        canvas.DrawPath(shape, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = fill.ToSk();
        canvas.DrawPath(shape, paint);
    }
}
