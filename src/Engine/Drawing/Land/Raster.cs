namespace Engine;

/// <summary>Plain pixels with four channels, row by row.</summary>
public sealed class Raster(int width, int height) : IPiece<Raster>
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Half as large each, for a look from afar: whatever repeats needs them. See <see cref="MakeSmaller"/>.</summary>
    public IReadOnlyList<Raster> Smaller { get; private set; } = [];

    /// <summary>Down to a single pixel. For a square whose sides are a power of two.</summary>
    internal void MakeSmaller()
    {
        var all = new List<Raster>();
        for (var last = this; last.Width > 1; last = all[^1])
            all.Add(last.Half());
        Smaller = all;
    }

    /// <summary>Each part from 0 to 1.</summary>
    public void Set(int column, int row, Vector4 value)
    {
        var at = (row * Width + column) * 4;
        for (var channel = 0; channel < 4; channel++)
            Pixels[at + channel] = (byte)Math.Clamp(value[channel] * 255 + 0.5f, 0, 255);
    }

    void IPiece<Raster>.Write(BinaryWriter to)
    {
        to.Write(Width);
        to.Write(Height);
        to.Write(Pixels);
    }

    static Raster IPiece<Raster>.Read(BinaryReader from)
    {
        var raster = new Raster(from.ReadInt32(), from.ReadInt32());
        from.ReadExactly(raster.Pixels);
        return raster;
    }

    private Raster Half()
    {
        var half = new Raster(Width / 2, Height / 2);
        for (var at = 0; at < half.Pixels.Length; at++)
        {
            var (row, place) = (at / (half.Width * 4), at % (half.Width * 4));
            var from = row * 2 * Width * 4 + place / 4 * 8 + place % 4;
            half.Pixels[at] = (byte)((Pixels[from] + Pixels[from + 4] + Pixels[from + Width * 4] + Pixels[from + Width * 4 + 4] + 2) / 4);
        }
        return half;
    }
}
