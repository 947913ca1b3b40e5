/*
 * Lays pictures out in rows of eight on a white sheet, which the caller then owns. All and Strip
 * differ only in the function they give to Compose: one turns to another exhibit for each cell,
 * the other lets time pass for the same one.
 */
using SkiaSharp;

namespace Gallery;

/// <summary>Many pictures on one.</summary>
internal static class Sheets
{
    private const int Columns = 8, Width = 216, TallHeight = 384, Gap = 6, Moments = 16;

    /// <summary>Each at its best.</summary>
    public static SKBitmap All(Exhibit[] exhibits)
    {
        using var studio = new Studio(new Vector2(Width, TallHeight));
        return Compose(exhibits.Length, exhibits.Any(static exhibit => exhibit.IsTall), index =>
        {
            studio.Face(exhibits[index]);
            studio.Wait(exhibits[index].BestMoment);
            return studio.Shoot(exhibits[index].Name);
        });
    }

    /// <summary>The first seconds of one, moment by moment.</summary>
    public static SKBitmap Strip(Exhibit exhibit, float seconds)
    {
        var between = seconds / Moments;
        using var studio = new Studio(new Vector2(Width, TallHeight));
        studio.Face(exhibit);
        // Each wait adds to those before, so this relies on Compose asking in order. One second
        // gives steps of 0.0625 s, the first picture after one step and the last at the full
        // second.
        return Compose(Moments, exhibit.IsTall, index =>
        {
            studio.Wait(between);
            return studio.Shoot($"{(index + 1) * between:0.00} s");
        });
    }

    /// <summary>Whole pictures, or the square in the middle of each.</summary>
    private static SKBitmap Compose(int count, bool isTall, Func<int, SKBitmap> take)
    {
        // One tall exhibit makes all cells tall. Otherwise the cut leaves out (384 - 216) / 2 = 84
        // pixels above and below.
        var height = isTall ? TallHeight : Width;
        var cut = SKRect.Create(0, (TallHeight - height) / 2f, Width, height);
        // Ten pictures need 8 columns and 2 rows; none still give one blank cell, as a bitmap
        // needs a size.
        var sheet = new SKBitmap(Math.Clamp(count, 1, Columns) * (Width + Gap), Math.Max(1, (count + Columns - 1) / Columns) * (height + Gap));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.White);
        for (var index = 0; index < count; index++)
        {
            using var picture = take(index);
            var place = SKRect.Create(index % Columns * (Width + Gap), index / Columns * (height + Gap), Width, height);
            canvas.DrawBitmap(picture, cut, place, SKSamplingOptions.Default);
        }
        return sheet;
    }
}
