namespace Engine;

/// <summary>
/// A mesh by its name, with as many copies in the world as there are views of it. Built when first needed, on whatever thread asks.
/// </summary>
public sealed class Model(string name, Action<MeshBuilder> build) : IAsset
{
    private readonly Lazy<MeshData> fine = new(() => Build(name, build, isCoarse: false));
    private readonly Lazy<MeshData> coarse = new(() => Build(name, build, isCoarse: true));

    public string Name { get; } = name;

    /// <summary>How many matrices its posers give.</summary>
    public int Bones { get; init; } = 1;

    /// <summary>Parts whose paint a view can exchange: their numbers are those of <see cref="MeshBuilder.Part"/>.</summary>
    public int Parts { get; init; }

    public bool CastsShadow { get; init; } = true;

    /// <summary>How far the wind bends it, for leaves and grass.</summary>
    public float Sway { get; init; }

    /// <summary>Lowest and highest corner of the mesh at rest.</summary>
    public (Vector3 Low, Vector3 High) Bounds => (fine.Value.Low, fine.Value.High);

    internal List<ModelView> Views { get; } = [];

    internal MeshData Fine => fine.Value;
    internal MeshData Coarse => coarse.Value;

    /// <summary>Builds its meshes now, so that the first picture need not wait. From any thread.</summary>
    public void Prepare()
    {
        _ = fine.Value;
        _ = coarse.Value;
    }

    public override string ToString() => Name;

    private static MeshData Build(string name, Action<MeshBuilder> build, bool isCoarse)
    {
        var mesh = new MeshBuilder { IsCoarse = isCoarse };
        build(mesh);
        return mesh.Triangles.Count > 0 ? new MeshData(mesh) : throw new InvalidOperationException($"The model {name} has no shape.");
    }
}
