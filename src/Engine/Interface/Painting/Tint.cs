using SkiaSharp;

namespace Engine;

/// <summary>What a picture is multiplied with when it is laid down.</summary>
internal readonly record struct Tint(float Alpha, SKColorFilter? Colour = null)
{
    private static readonly SKPaint paint = new();

    public static readonly Tint None = new(1);

    public bool HidesAll => Alpha < 1 / 255f;

    /// <summary>Good for the next call of the canvas only, as there is one for all. Null when nothing changes.</summary>
    public SKPaint? ToPaint()
    {
        if (Colour is null && Alpha >= 1)
            return null;
        paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(Alpha, 0, 1) * 255 + 0.5f));
        paint.ColorFilter = Colour;
        return paint;
    }
}
