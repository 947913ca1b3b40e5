using SkiaSharp;

namespace Engine;

/// <summary>Single signs of fonts in the <see cref="Atlas"/>, white, with or without the room of an outline round them.</summary>
internal static class Letters
{
    /// <summary>Pixels of the letter size.</summary>
    public const int Pixels = 56;

    /// <summary>Pixels round each sign, which an outline fills.</summary>
    private const int Margin = 8;

    private const float OutlineWidth = 12;

    private static readonly AtlasIndex<(Font Font, ushort Sign, bool IsOutline)> known = new();
    private static readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = OutlineWidth, Color = SKColors.White };

    /// <summary>Its cell, and the rectangle that the cell covers from the sign's origin: in letter sizes, y down.</summary>
    public static (int Cell, SKRect Room) Find(Font font, ushort sign, bool isOutline)
    {
        using var letters = new SKFont(font.Typeface, Pixels) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
        letters.GetGlyphWidths([sign], out var bounds);
        var room = SKRectI.Ceiling(SKRect.Inflate(bounds[0], Margin, Margin), outwards: true);
        if (!known.Has((font, sign, isOutline), out var cell))
        {
            cell = known.Take((font, sign, isOutline), room.Width, room.Height);
            var canvas = Atlas.Paint(cell);
            paint.Style = isOutline ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            using var builder = new SKTextBlobBuilder();
            builder.AddRun([sign], letters);
            using var blob = builder.Build();
            if (blob is not null)
                canvas.DrawText(blob, -room.Left, -room.Top, paint);
            canvas.Restore();
        }
        return (cell, new SKRect((float)room.Left / Pixels, (float)room.Top / Pixels, (float)room.Right / Pixels, (float)room.Bottom / Pixels));
    }
}
