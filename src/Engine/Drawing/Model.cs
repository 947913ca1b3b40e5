namespace Engine;

/// <summary>
/// A mesh by its name, with as many copies in the world as there are views of it. Built when first needed, on whatever thread asks.
/// </summary>
public sealed class Model : IAsset
{
    /// <summary>
    /// How far a coarse mesh may lie beside the fine one: in shares of its size, and in metres at most. Nobody sees it in a crowd, nor in a shadow.
    /// </summary>
    private const float CoarseTolerance = 0.011f, MostCoarse = 0.03f, ShadowTolerance = 0.02f, MostShadow = 0.05f;

    /// <summary>Leaves have no outline that anybody remembers.</summary>
    private const float ToleranceOfLeaves = 2.5f;

    /// <summary>Corners of triangles; so few need no coarse mesh.</summary>
    private const int SmallMesh = 300;

    private readonly Lazy<MeshData> fine, coarse, shadow;
    private readonly Lazy<float[]> brightness;

    public Model(string name, Action<MeshBuilder> build)
    {
        Name = name;
        fine = new(() => Build(build));
        coarse = new(() => Simplify(CoarseTolerance, MostCoarse, isForShadow: false));
        shadow = new(() => Simplify(ShadowTolerance, MostShadow, isForShadow: true));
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

    private MeshData Simplify(float tolerance, float most, bool isForShadow)
    {
        if (!isForShadow && Fine.Indices.Length <= SmallMesh)
            return Fine;
        var size = (Fine.High - Fine.Low).Length();
        var leaves = Sway > 0 ? ToleranceOfLeaves : 1;
        return Simplifier.Simplify(Fine, MathF.Min(tolerance * size, most) * leaves, isForShadow) ?? Fine;
    }
}
