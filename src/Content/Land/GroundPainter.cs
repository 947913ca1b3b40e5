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
                raster.Set(column, row, new Vector4(Distance(Road(plan, terrain, x, z)), Distance(terrain.Shore(x, z)), Tone(plan, x, z), shade.At(x, z)));
            }
        });
        return raster;
    }

    /// <summary>Beyond the yard of the base, where wheels keep to their tracks, grass grows between them.</summary>
    private static float Road(LandPlan plan, Terrain terrain, float x, float z)
    {
        const float AfterYard = 10;
        var road = terrain.Road(x, z);
        if (plan.Biome.BetweenWheels == 0 || z < AfterYard)
            return road;
        var strip = float.Lerp(-1, plan.Biome.BetweenWheels, Noise.Step(AfterYard, AfterYard + 3, z)) - 0.35f * Noise.At(x * 0.7f, z * 0.7f);
        return MathF.Max(road, strip - MathF.Abs(plan.RoadWidth / 2 + road));
    }

    /// <summary>From dark grass at 0 to light grass at 1.</summary>
    public static float Tone(LandPlan plan, float x, float z)
    {
        if (plan.PlotAt(x, z) is { } plot)
            return 0.3f * plot.Ridge(x, z);
        var light = Noise.Step(0.47f, 0.55f, Noise.Layers(x * 0.45f + 3 + plan.Seed * 31, z * 0.45f));
        var dark = Noise.Step(0.56f, 0.63f, Noise.Layers(x * 0.6f + 40 + plan.Seed * 31, z * 0.6f + 11));
        return 0.5f + 0.5f * float.Lerp(light * 0.75f, -0.65f, dark);
    }

    private static float Distance(float metres) => 0.5f + metres / (2 * Ground.Reach);
}
