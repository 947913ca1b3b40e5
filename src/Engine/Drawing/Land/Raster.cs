namespace Engine;

/// <summary>Plain pixels with four channels, row by row.</summary>
public sealed class Raster(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Each part from 0 to 1.</summary>
    public void Set(int column, int row, Vector4 value)
    {
        var at = (row * Width + column) * 4;
        for (var channel = 0; channel < 4; channel++)
            Pixels[at + channel] = (byte)Math.Clamp(value[channel] * 255 + 0.5f, 0, 255);
    }
}
