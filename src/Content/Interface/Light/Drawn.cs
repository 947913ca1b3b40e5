using SkiaSharp;

namespace Content;

/// <summary>A still picture that needs no class of its own.</summary>
public sealed class Drawn(Action<SKCanvas, SKRect> paint) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect room) => paint(canvas, room);
}
