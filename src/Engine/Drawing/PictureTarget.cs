namespace Engine;

/// <summary>A place for a camera's picture, instead of the screen.</summary>
public sealed partial class PictureTarget(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
}
