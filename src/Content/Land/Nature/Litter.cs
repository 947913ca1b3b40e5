namespace Content;

/// <summary>What lies on the ground after trees, waves and harvests.</summary>
public static class Litter
{
    public static readonly Model
        Leaves = new("Nature/Leaves", Flat(0xE0592A, 0xF3A32E, 0xC23A2C, 0xF6CF4E)) { CastsShadow = false },
        Petals = new("Nature/Petals", Flat(0xFFC4D8, 0xFFE6EE, 0xFF9FC0)) { CastsShadow = false },
        Straw = new("Nature/Straw", Stalks) { CastsShadow = false },
        Shells = new("Nature/Shells", Washed) { CastsShadow = false };

    private static Action<MeshBuilder> Flat(params Paint[] paints) => mesh =>
    {
        mesh.Gradient = (1, 1);
        for (var i = 0; i < 11; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var away = 0.07f + i * 0.055f;
            mesh.Use(paints[i % paints.Length])
                .Box(new Vector3(sine * away, 0.025f, cosine * away), new Vector3(0.15f, 0.025f, 0.11f), 0.01f, 0.8f,
                    turn: new Vector3(i % 3 * 9 - 9, i * 67, 0));
        }
    };

    private static void Stalks(MeshBuilder mesh)
    {
        mesh.Gradient = (1, 1);
        for (var i = 0; i < 9; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            mesh.Use(i % 2 == 0 ? 0xF3D672u : 0xD9A742u)
                .Box(new Vector3(sine, 0, cosine) * (0.06f + i * 0.05f) + new Vector3(0, 0.025f, 0), new Vector3(0.32f, 0.03f, 0.035f), 0.01f,
                    turn: new Vector3(0, i * 50, 0));
        }
    }

    /// <summary>Two shells and a starfish.</summary>
    private static void Washed(MeshBuilder mesh)
    {
        mesh.Gradient = (0.85f, 1.1f);
        mesh.Use(0xFF7A4E).Slab(new Vector3(0.14f, 0.05f, 0.1f), MeshBuilder.Star(0.2f), 0.06f, 0.02f, new Vector3(90, 20, 0));
        foreach (var (x, z, size, paint) in (ReadOnlySpan<(float, float, float, uint)>)[(-0.22f, 0.06f, 0.12f, 0xFFF2E0), (-0.02f, -0.26f, 0.09f, 0xFFC9B0)])
            mesh.Use(paint).Ball(new Vector3(x, 0.03f, z), new Vector3(size, size * 0.5f, size * 0.85f));
    }
}
