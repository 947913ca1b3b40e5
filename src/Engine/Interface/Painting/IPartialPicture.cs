using SkiaSharp;

namespace Engine;

/// <summary>A picture that knows better than to be cut off when only a part of it is filled.</summary>
public interface IPartialPicture : IPicture
{
    void Draw(SKCanvas canvas, SKRect room, float fill);
}
