namespace Engine;

/// <summary>The fine map that all grounds with the same roads share: brush dabs, road surface, layers of rock. It repeats without a seam.</summary>
public static class Dabs
{
    private const int Pixels = 1024;

    private static readonly Lazy<Raster>[] maps = [.. Enum.GetValues<RoadSurface>().Select(static road => new Lazy<Raster>(() => Make(road)))];

    public static Raster For(RoadSurface road) => maps[(int)road].Value;

    private static Raster Make(RoadSurface road)
    {
        var raster = Workshop.Make($"Dabs on {road}", () => Paint(RoadDabs.Of(road)));
        raster.MakeSmaller();
        return raster;
    }

    private static Raster Paint(Func<float, float, float> road)
    {
        var raster = new Raster(Pixels, Pixels);
        Parallel.For(0, Pixels, row =>
        {
            for (var column = 0; column < Pixels; column++)
            {
                var (x, z) = (column * Ground.DabSpan / Pixels, row * Ground.DabSpan / Pixels);
                raster.Set(column, row, new Vector4(Grass(x, z), road(x, z), Rock(x, z), Noise.Hash(column, row)));
            }
        });
        return raster;
    }

    /// <summary>Strokes that all lean one way: light ones above the middle, dark ones below.</summary>
    private static float Grass(float x, float z)
    {
        var dab = Repeating(x * 7 + z * 3, z * 15);
        return 0.5f + 0.5f * (Noise.Step(0.74f, 0.83f, dab) - 0.9f * Noise.Step(0.26f, 0.17f, dab));
    }

    private static float Rock(float x, float z) => 0.6f * Repeating(x, z * 6) + 0.4f * Repeating(x * 3, z * 3);

    /// <summary>Noise that closes after the span, as long as whoever asks stretches his places by whole numbers.</summary>
    internal static float Repeating(float x, float z) => Noise.At(x, z, (int)Ground.DabSpan);
}
