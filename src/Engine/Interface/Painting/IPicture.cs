using SkiaSharp;

namespace Engine;

/// <summary>What an <see cref="Image"/> shows: an icon drawn by code, a photograph, a picture that is made when first seen.</summary>
public interface IPicture : IAsset
{
    /// <summary>Its natural size in canvas units; zero for one that fills any room.</summary>
    Vector2 Size { get; }

    /// <summary>It looks different in every frame.</summary>
    bool IsMoving => false;

    /// <summary>It shows the way on or back, so it turns with what <see cref="FollowsText"/>.</summary>
    bool ShowsTheWay => false;

    /// <summary>How far it paints beyond its room: a shadow.</summary>
    float Bleed => 0;

    void Draw(SKCanvas canvas, SKRect room);
}
