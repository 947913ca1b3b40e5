using SkiaSharp;

namespace Engine;

/// <summary>What lies below its node is seen and pressed only within its rectangle.</summary>
public sealed class ClipArea(float radius = 0) : Piece
{
    private readonly SKRoundRect shape = new();

    /// <summary>Of the corners. Square ones cost much less.</summary>
    public float Radius { get; set; } = radius;

    internal void Clip(SKCanvas canvas, SKRect box)
    {
        if (Radius <= 0)
        {
            canvas.ClipRect(box);
            return;
        }
        shape.SetRect(box, Radius, Radius);
        canvas.ClipRoundRect(shape, antialias: true);
    }
}
