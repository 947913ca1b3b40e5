namespace Engine;

/// <summary>The fine map that all grounds share: brush dabs, pebbles and ruts, layers of rock. It repeats without a seam.</summary>
public static class Dabs
{
    private const int Pixels = 1024;

    public static Raster Map => map.Value;
    private static readonly Lazy<Raster> map = new(Paint);

    private static Raster Paint()
    {
        var raster = new Raster(Pixels, Pixels);
        Parallel.For(0, Pixels, row =>
        {
            for (var column = 0; column < Pixels; column++)
            {
                var (x, z) = (column * Ground.DabSpan / Pixels, row * Ground.DabSpan / Pixels);
                raster.Set(column, row, new Vector4(Grass(x, z), Road(x, z), Rock(x, z), Noise.Hash(column, row)));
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

    /// <summary>Pebbles with their own small shadows, and shallow dips.</summary>
    private static float Road(float x, float z)
    {
        const int Cells = 42;
        var (pebbleX, pebbleZ) = (x * Cells / Ground.DabSpan, z * Cells / Ground.DabSpan);
        var (column, row) = ((int)pebbleX, (int)pebbleZ);
        var dip = -0.32f * Noise.Step(0.56f, 0.78f, Repeating(x, z));
        if (Noise.Hash(column + 71, row) < 0.72f)
            return 0.5f + 0.5f * dip;
        var radius = 0.09f + 0.13f * Noise.Hash(column, row);
        var away = new Vector2(pebbleX - column - 0.3f - 0.4f * Noise.Hash(column, row + 5), pebbleZ - row - 0.3f - 0.4f * Noise.Hash(column + 9, row));
        var shadow = away - new Vector2(0.07f, 0.05f);
        if (Length(away) < radius)
            return 0.9f;
        return 0.5f + 0.5f * (Length(shadow) < radius + 0.03f ? -0.55f : dip);

        static float Length(Vector2 of) => MathF.Sqrt(of.X * of.X * 0.7f + of.Y * of.Y);
    }

    private static float Rock(float x, float z) => 0.6f * Repeating(x, z * 6) + 0.4f * Repeating(x * 3, z * 3);

    /// <summary>All factors above are whole numbers, so the noise closes after the span.</summary>
    private static float Repeating(float x, float z) => Noise.At(x, z, (int)Ground.DabSpan);
}
