using SkiaSharp;

namespace Engine;

/// <summary>All pictures that were taken of parts of the interface. Those that nobody has seen for a while are given back.</summary>
internal static class Prints
{
    private const int KeptFor = 180; // frames
    private const int LargestSide = 4096; // pixels
    private const int RetakesInAFrame = 8;

    /// <summary>Beyond this change of the window's size pictures would look blurred, even on what moves.</summary>
    private const float MostStretch = 0.1f;

    public static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private static readonly List<Print> kept = [];
    private static int retakes;
    private static float scale = 1, keptScale = 1;

    static Prints() => App.AtReset(Clear);

    public static long Frame { get; private set; }

    /// <summary>No pictures are taken inside of pictures.</summary>
    public static bool IsTaking { get; set; }

    /// <param name="pixelsPerUnit">of the canvas that is painted now</param>
    public static void BeginFrame(float pixelsPerUnit)
    {
        scale = pixelsPerUnit;
        if (MathF.Abs(scale / keptScale - 1) > MostStretch)
        {
            Clear();
            keptScale = scale;
        }
        retakes = RetakesInAFrame;
        Frame++;
        for (var i = kept.Count - 1; i >= 0; i--)
        {
            if (Frame - kept[i].ShownIn < KeptFor)
                continue;
            Release(kept[i]);
            kept[i] = kept[^1];
            kept.RemoveAt(kept.Count - 1);
        }
    }

    /// <summary>Sharpening what has come to rest can wait a frame.</summary>
    public static bool MayRetake() => --retakes >= 0;

    public static void Keep(Print print)
    {
        if (!print.IsKept)
            kept.Add(print);
        print.IsKept = true;
    }

    /// <summary>For what may be moving: neither turned nor shrunk, so that the picture serves wherever it goes.</summary>
    public static Matrix3x2 Upright(in Matrix3x2 place) => new(scale, 0, 0, scale, place.M31, place.M32);

    /// <summary>In the memory of the graphics card, if the canvas lies there. None if it would be too large.</summary>
    public static SKSurface? NewSurface(SKCanvas canvas, SKSizeI size)
    {
        if (size.Width <= 0 || size.Height <= 0 || size.Width > LargestSide || size.Height > LargestSide)
            return null;
        var info = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return canvas.Context is { } context && !Canvases.PaintsInMemory ? SKSurface.Create(context, true, info) : SKSurface.Create(info);
    }

    private static void Clear()
    {
        kept.ForEach(Release);
        kept.Clear();
    }

    private static void Release(Print print)
    {
        print.Drop();
        print.IsKept = false;
    }
}
