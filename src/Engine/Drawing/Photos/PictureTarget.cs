using SkiaSharp;

namespace Engine;

/// <summary>A place for a camera's picture, instead of the screen. The interface shows it like any other picture, in the same frame.</summary>
public sealed class PictureTarget(int width, int height) : IPicture, IDisposable
{
    private const uint Texture2D = 0x0DE1, Rgba8 = 0x8058;

    public string Name => "Camera";

    /// <summary>In pixels.</summary>
    public int Width { get; } = width;
    public int Height { get; } = height;

    public Vector2 Size => new(Width, Height);

    bool IPicture.IsMoving => true;

    /// <summary>Where the stage draws it. Null until it has.</summary>
    internal Target? Card { get; set; }

    public void Draw(SKCanvas canvas, SKRect room)
    {
        if (Card is not { } card || Canvases.Context is not { } context)
            return;
        using var texture = new GRBackendTexture(Width, Height, false, new GRGlTextureInfo(Texture2D, card.Colour, Rgba8));
        // Each time anew: where the processor paints, it remembers what it has once seen of an image.
        using var image = SKImage.FromTexture(context, texture, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888, SKAlphaType.Premul);
        canvas.DrawImage(image, room, new SKSamplingOptions(SKFilterMode.Linear));
    }

    public void Dispose()
    {
        Card?.Dispose();
        Card = null;
    }
}
