using SkiaSharp;

namespace Content;

/// <summary>One coloured shape of an icon, in a square of 100 × 100, y down. Its path is read when it is first drawn.</summary>
public sealed class Shape(Func<SKPath> make, Colour top, Colour bottom, bool isLined = true)
{
    private SKPath? path;

    public SKPath Path => path ??= make();
    public Colour Top { get; } = top;
    public Colour Bottom { get; } = bottom;

    /// <summary>It belongs to the outline; the others only lie on top.</summary>
    public bool IsLined { get; } = isLined;

    public static Shape Solid(string path, Colour top, Colour bottom) => new(() => SKPath.ParseSvgPathData(path), top, bottom);

    public static Shape Solid(Func<SKPath> path, Colour top, Colour bottom) => new(path, top, bottom);

    public static Shape Flat(string path, Colour colour) => new(() => SKPath.ParseSvgPathData(path), colour, colour, isLined: false);

    public static Shape Flat(Func<SKPath> path, Colour colour) => new(path, colour, colour, isLined: false);

    public static Shape Disc(float x, float y, float radius, Colour top, Colour bottom) => new(() => Circle(x, y, radius), top, bottom);

    public static Func<SKPath> Ring(float x, float y, float outer, float inner) => () =>
    {
        using var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        path.AddCircle(x, y, outer);
        path.AddCircle(x, y, inner);
        return path.Detach();
    };

    public static Func<SKPath> Star(float x, float y, float outer, float inner, int points) => () => StarPath(x, y, outer, inner, points);

    /// <summary>A star with a corner pointing up.</summary>
    public static SKPath StarPath(float x, float y, float outer, float inner, int points)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < points * 2; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / points - MathF.PI / 2);
            var radius = i % 2 == 0 ? outer : inner;
            AddCorner(path, i == 0, x + radius * cosine, y + radius * sine);
        }
        path.Close();
        return path.Detach();
    }

    public static SKPath Cog()
    {
        const int teeth = 8;
        using var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        for (var i = 0; i < teeth * 4; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i - 0.5f) / (teeth * 4));
            var radius = i % 4 < 2 ? 46 : 34;
            AddCorner(path, i == 0, 50 + radius * cosine, 50 + radius * sine);
        }
        path.Close();
        path.AddCircle(50, 50, 15);
        return path.Detach();
    }

    /// <summary>A snow crystal: six arms with a pair of branches each.</summary>
    public static SKPath Flake()
    {
        using var arm = SKPath.ParseSvgPathData("M-5 0 V-20 L-17 -30 L-11 -37 L-5 -32 V-46 H5 V-32 L11 -37 L17 -30 L5 -20 V0 Z");
        var flake = new SKPath();
        for (var i = 0; i < 6; i++)
        {
            using var turned = new SKPath(arm);
            turned.Transform(SKMatrix.CreateRotationDegrees(i * 60).PostConcat(SKMatrix.CreateTranslation(50, 50)));
            flake = flake.Op(turned, SKPathOp.Union);
        }
        return flake;
    }

    private static SKPath Circle(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, radius);
        return path.Detach();
    }

    private static void AddCorner(SKPathBuilder path, bool isFirst, float x, float y)
    {
        if (isFirst)
            path.MoveTo(x, y);
        else
            path.LineTo(x, y);
    }
}
