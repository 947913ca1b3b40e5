namespace Engine;

/// <summary>
/// A mesh by its name, with as many copies in the world as there are views of it. Built when first needed, on whatever thread asks.
/// </summary>
public sealed class Model : IAsset
{
    /// <summary>How far, in shares of its size, a coarse mesh may lie beside the fine one. Nobody sees it in a crowd, nor in a shadow.</summary>
    private const float CoarseTolerance = 0.008f, ShadowTolerance = 0.02f;

    /// <summary>In metres, for the largest things.</summary>
    private const float MostTolerance = 0.03f;

    private const int LeastTriangles = 100;

    private readonly Lazy<MeshData> fine, coarse, shadow;
    private readonly Lazy<float[]> brightness;

    public Model(string name, Action<MeshBuilder> build)
    {
        Name = name;
        fine = new(() => Build(build));
        coarse = new(() => Simplify(CoarseTolerance));
        shadow = new(() => Simplify(ShadowTolerance));
        brightness = new(() => [.. Enumerable.Range(0, Parts).Select(Fine.BrightnessOf)]);
    }

    public string Name { get; }

    /// <summary>How many matrices its posers give.</summary>
    public int Bones { get; init; } = 1;

    /// <summary>Parts whose paint a view can exchange: their numbers are those of <see cref="MeshBuilder.Part"/>.</summary>
    public int Parts { get; init; }

    public bool CastsShadow { get; init; } = true;

    /// <summary>How far the wind bends it, for leaves and grass.</summary>
    public float Sway { get; init; }

    /// <summary>Lowest and highest corner of the mesh at rest.</summary>
    public (Vector3 Low, Vector3 High) Bounds => (Fine.Low, Fine.High);

    internal List<ModelView> Views { get; } = [];

    internal MeshData Fine => fine.Value;

    /// <summary>For crowds: made from the fine one by itself.</summary>
    internal MeshData Coarse => coarse.Value;
    internal MeshData Shadow => shadow.Value;

    /// <summary>Of each part, as it was painted.</summary>
    internal ReadOnlySpan<float> Brightness => brightness.Value;

    /// <summary>Builds its meshes now, so that the first picture need not wait. From any thread.</summary>
    public void Prepare()
    {
        _ = Coarse;
        _ = Shadow;
    }

    public override string ToString() => Name;

    private MeshData Build(Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder();
        build(mesh);
        return mesh.Triangles.Count > 0 ? new MeshData(mesh) : throw new InvalidOperationException($"The model {Name} has no shape.");
    }

    /// <summary>Blades of grass have nothing to spare.</summary>
    private MeshData Simplify(float tolerance) => Fine.Indices.Length <= LeastTriangles * 3 ? Fine
        : Simplifier.Simplify(Fine, MathF.Min(tolerance * (Fine.High - Fine.Low).Length(), MostTolerance)) ?? Fine;
}
