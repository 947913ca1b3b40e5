using SkiaSharp;

namespace Gallery;

/// <summary>Many pictures on one.</summary>
internal static class Sheets
{
    private const int Columns = 8, Gap = 6, Moments = 16;
    private const float MomentSeconds = 0.06f;

    private static readonly Vector2 tile = new(216, 384);

    public static SKBitmap All(string kind)
    {
        var exhibits = Exhibits.All.Where(exhibit => kind.StartsWith(exhibit.Kind, StringComparison.OrdinalIgnoreCase)).ToArray();
        using var photographer = new Photographer(tile);
        return Compose(exhibits.Length, index =>
        {
            photographer.Face(exhibits[index]);
            photographer.Wait(exhibits[index].BestMoment);
            return photographer.Shoot(exhibits[index].Name);
        });
    }

    public static SKBitmap Strip(Exhibit exhibit)
    {
        using var photographer = new Photographer(tile);
        photographer.Face(exhibit);
        return Compose(Moments, index =>
        {
            photographer.Wait(MomentSeconds);
            return photographer.Shoot($"{(index + 1) * MomentSeconds:0.00} s");
        });
    }

    private static SKBitmap Compose(int count, Func<int, SKBitmap> take)
    {
        var (width, height) = ((int)tile.X + Gap, (int)tile.Y + Gap);
        var sheet = new SKBitmap(Math.Clamp(count, 1, Columns) * width, Math.Max(1, (count + Columns - 1) / Columns) * height);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.White);
        for (var index = 0; index < count; index++)
        {
            using var picture = take(index);
            canvas.DrawBitmap(picture, new SKPoint(index % Columns * width, index / Columns * height), SKSamplingOptions.Default);
        }
        return sheet;
    }
}
