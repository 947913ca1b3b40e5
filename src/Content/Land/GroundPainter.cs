namespace Content;

/// <summary>Draws the coarse map of a land: how far roads and shores are, which grass grows, and where it is shady.</summary>
internal static class GroundPainter
{
    private const int PixelsPerMetre = 8;

    public static Raster Map(LandPlan plan, Terrain terrain, Shade shade)
    {
        var raster = new Raster((int)(terrain.Size.X * PixelsPerMetre), (int)(terrain.Size.Y * PixelsPerMetre));
        Parallel.For(0, raster.Height, row =>
        {
            for (var column = 0; column < raster.Width; column++)
            {
                var x = terrain.Corner.X + (column + 0.5f) / PixelsPerMetre;
                var z = terrain.Corner.Y + (row + 0.5f) / PixelsPerMetre;
                raster.Set(column, row, new Vector4(Distance(terrain.Road(x, z)), Distance(terrain.Shore(x, z)), Tone(plan, x, z), shade.At(x, z)));
            }
        });
        return raster;
    }

    /// <summary>From dark grass at 0 to light grass at 1.</summary>
    public static float Tone(LandPlan plan, float x, float z)
    {
        var light = Noise.Step(0.47f, 0.55f, Noise.Layers(x * 0.45f + 3 + plan.Seed * 31, z * 0.45f));
        var dark = Noise.Step(0.56f, 0.63f, Noise.Layers(x * 0.6f + 40 + plan.Seed * 31, z * 0.6f + 11));
        return 0.5f + 0.5f * float.Lerp(light * 0.75f, -0.65f, dark);
    }

    private static float Distance(float metres) => 0.5f + metres / (2 * Ground.Reach);
}
