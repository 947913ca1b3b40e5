using SkiaSharp;

namespace Engine;

/// <summary>What an <see cref="Image"/> shows: an icon drawn by code, a photograph, a picture that is made when first seen.</summary>
public interface IPicture : IAsset
{
    /// <summary>Its natural size in canvas units.</summary>
    Vector2 Size { get; }

    void Draw(SKCanvas canvas, SKRect room);
}
