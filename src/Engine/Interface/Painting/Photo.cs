using SkiaSharp;

namespace Engine;

/// <summary>A picture of pixels, made when it is first seen.</summary>
public sealed class Photo(string name, Func<SKImage> make) : IPicture
{
    public string Name { get; } = name;

    public SKImage Pixels => pixels ??= make();
    private SKImage? pixels;

    public Vector2 Size => new(Pixels.Width, Pixels.Height);

    public void Draw(SKCanvas canvas, SKRect room) => canvas.DrawImage(Pixels, room, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
}
