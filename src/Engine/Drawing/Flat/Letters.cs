using SkiaSharp;

namespace Engine;

/// <summary>Single signs of fonts in the <see cref="Atlas"/>, white, with or without the room of an outline round them.</summary>
internal static class Letters
{
    /// <summary>Pixels of the letter size where the atlas is as sharp as 1.</summary>
    private const float Pixels = 56;

    /// <summary>Round each sign, in letter sizes. An outline fills it.</summary>
    private const float Margin = 1f / 7, OutlineWidth = 3f / 14;

    private static readonly AtlasIndex<(Font Font, ushort Sign, bool IsOutline)> known = new();
    private static readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Color = SKColors.White };

    /// <summary>Its cell, and the rectangle that the cell covers from the sign's origin: in letter sizes, y down.</summary>
    public static (int Cell, SKRect Room) Find(Font font, ushort sign, bool isOutline)
    {
        var pixels = Pixels * Atlas.Sharpness;
        using var letters = new SKFont(font.Typeface, pixels) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
        letters.GetGlyphWidths([sign], out var bounds);
        var room = SKRectI.Ceiling(SKRect.Inflate(bounds[0], Margin * pixels, Margin * pixels), outwards: true);
        if (!known.Has((font, sign, isOutline), out var cell))
        {
            cell = known.Take((font, sign, isOutline), room.Width, room.Height);
            var canvas = Atlas.Paint(cell);
            paint.StrokeWidth = OutlineWidth * pixels;
            paint.Style = isOutline ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            using var builder = new SKTextBlobBuilder();
            builder.AddRun([sign], letters);
            using var blob = builder.Build();
            if (blob is not null)
                canvas.DrawText(blob, -room.Left, -room.Top, paint);
            canvas.Restore();
        }
        return (cell, new SKRect(room.Left / pixels, room.Top / pixels, room.Right / pixels, room.Bottom / pixels));
    }
}
