using SkiaSharp;

namespace Engine;

/// <summary>Paints branches of the interface, from pictures wherever nothing has changed.</summary>
internal static class Painter
{
    /// <summary>Frames for which a branch must stay the same before all of it becomes one picture.</summary>
    public const int Patience = 20;

    private static readonly SKPaint paint = new();

    /// <param name="root">has been inspected</param>
    /// <param name="place">from its pivot to the canvas</param>
    public static void Paint(SKCanvas canvas, Branch root, in Matrix3x2 place)
    {
        var start = canvas.TotalMatrix;
        Prints.Scale = start.ScaleX;
        canvas.Save();
        root.PaintContent(canvas, place * start.ToNumerics(), canvas.DeviceClipBounds);
        canvas.Restore();
    }

    /// <summary>The one paint that lays pictures down, for a moment in this colour. None when it changes nothing.</summary>
    public static SKPaint? Tint(Colour colour, SKColorFilter? filter)
    {
        if (filter is null && colour.Alpha >= 1)
            return null;
        paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(colour.Alpha, 0, 1) * 255 + 0.5f));
        paint.ColorFilter = filter;
        return paint;
    }
}
