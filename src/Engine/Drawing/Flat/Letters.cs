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

    /// <summary>What each sign covers in the atlas, in pixels from its origin, for letters of this size.</summary>
    private static readonly Dictionary<(Font Font, ushort Sign), SKRectI> rooms = [];
    private static float measuredPixels;

    private static readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Color = SKColors.White };

    /// <summary>Its cell, and the rectangle that the cell covers from the sign's origin: in letter sizes, y down.</summary>
    public static (int Cell, SKRect Room) Find(Font font, ushort sign, bool isOutline)
    {
        var pixels = Pixels * Atlas.Sharpness;
        var room = FindRoom(font, sign, pixels);
        if (!known.Has((font, sign, isOutline), out var cell))
        {
            cell = known.Take((font, sign, isOutline), room.Width, room.Height);
            Paint(font, sign, isOutline, pixels, Atlas.Paint(cell), room);
        }
        return (cell, new SKRect(room.Left / pixels, room.Top / pixels, room.Right / pixels, room.Bottom / pixels));
    }

    /// <summary>Measured once: in a battle, numbers rise all the time.</summary>
    private static SKRectI FindRoom(Font font, ushort sign, float pixels)
    {
        if (pixels != measuredPixels)
            rooms.Clear();
        measuredPixels = pixels;
        if (rooms.TryGetValue((font, sign), out var room))
            return room;
        using var letters = Open(font, pixels);
        letters.GetGlyphWidths([sign], out var bounds);
        return rooms[(font, sign)] = SKRectI.Ceiling(SKRect.Inflate(bounds[0], Margin * pixels, Margin * pixels), outwards: true);
    }

    private static void Paint(Font font, ushort sign, bool isOutline, float pixels, SKCanvas canvas, SKRectI room)
    {
        paint.StrokeWidth = OutlineWidth * pixels;
        paint.Style = isOutline ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        using var letters = Open(font, pixels);
        using var builder = new SKTextBlobBuilder();
        builder.AddRun([sign], letters);
        using var blob = builder.Build();
        if (blob is not null)
            canvas.DrawText(blob, -room.Left, -room.Top, paint);
        canvas.Restore();
    }

    private static SKFont Open(Font font, float pixels) =>
        new(font.Typeface, pixels) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
}
