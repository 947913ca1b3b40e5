using SkiaSharp;

namespace Content;

/// <summary>A panel as a picture, for whoever wants to exchange it like one.</summary>
public sealed class PanelPicture(string name, PanelStyle style) : IPicture
{
    public string Name { get; } = name;

    public Vector2 Size => Vector2.Zero;

    public float Bleed => style.Bleed;

    public void Draw(SKCanvas canvas, SKRect room) => PanelPainter.Paint(canvas, room, style);
}
