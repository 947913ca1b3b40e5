namespace Content;

/// <summary>Soft shade on the ground, under whatever stands there and at the foot of rock faces.</summary>
internal sealed class Shade
{
    private readonly Field light;

    public Shade(Terrain terrain, Standing standing) =>
        light = new Field(terrain.Corner, terrain.Size, (x, z) => Foot(terrain, x, z) * Under(standing, x, z));

    public float At(float x, float z) => light.At(x, z);

    private static float Foot(Terrain terrain, float x, float z)
    {
        const float Near = 0.7f;
        var here = terrain.Height(x, z);
        var around = terrain.Height(x + Near, z) + terrain.Height(x - Near, z) + terrain.Height(x, z + Near) + terrain.Height(x, z - Near);
        return 1 - 0.6f * Noise.Step(0.05f, 0.9f, around / 4 - here);
    }

    /// <summary>Beside whatever stands there.</summary>
    public static float Under(Standing standing, float x, float z)
    {
        var light = 1f;
        foreach (var (at, radius) in standing.Near(x, z))
            light *= 1 - 0.55f * Noise.Step(radius * 1.55f, radius * 0.5f, Vector2.Distance(at, new Vector2(x, z)));
        return light;
    }
}
