using SkiaSharp;

namespace Gallery;

/// <summary>Many pictures on one.</summary>
internal static class Sheets
{
    private const int Columns = 8, Gap = 6, TextHeight = 22, Moments = 16;
    private const float StripSeconds = 1;

    private static readonly Vector2 tile = new(216, 384);

    public static SKBitmap All(string kind)
    {
        var exhibits = Exhibits.All.Where(exhibit => kind.StartsWith(exhibit.Kind, StringComparison.OrdinalIgnoreCase)).ToArray();
        using var photographer = new Photographer(tile);
        return Compose(exhibits.Length, index =>
        {
            photographer.Face(exhibits[index]);
            photographer.Wait(exhibits[index].BestMoment);
            return (exhibits[index].Name, photographer.Shoot());
        });
    }

    public static SKBitmap Strip(Exhibit exhibit)
    {
        using var photographer = new Photographer(tile);
        photographer.Face(exhibit);
        return Compose(Moments, index =>
        {
            photographer.Wait(StripSeconds / Moments);
            return ($"{index * StripSeconds / Moments:0.00} s", photographer.Shoot());
        });
    }

    private static SKBitmap Compose(int count, Func<int, (string Name, SKBitmap Picture)> take)
    {
        var (width, height) = ((int)tile.X + Gap, (int)tile.Y + Gap + TextHeight);
        var sheet = new SKBitmap(Math.Clamp(count, 1, Columns) * width, Math.Max(1, (count + Columns - 1) / Columns) * height);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 13);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        canvas.Clear(SKColors.White);
        for (var index = 0; index < count; index++)
        {
            var (name, picture) = take(index);
            var corner = new SKPoint(index % Columns * width, index / Columns * height);
            using (picture)
                canvas.DrawBitmap(picture, corner, SKSamplingOptions.Default);
            canvas.DrawText(name, corner.X + Gap, corner.Y + tile.Y + TextHeight * 0.7f, SKTextAlign.Left, font, ink);
        }
        return sheet;
    }
}
