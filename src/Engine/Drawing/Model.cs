using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// A mesh by its name, with as many copies in the world as there are views of it. Built when first needed, on whatever thread asks.
/// </summary>
public sealed class Model : IAsset
{
    /// <summary>How far each <see cref="Detail"/> may lie beside the fine mesh, in metres.</summary>
    private static readonly float[] tolerances = [0, 0.012f, 0.02f, 0.03f, 0.045f, 0.055f, 0.06f, 0.1f];

    /// <summary>Of the mesh's size, so that small things keep their shape.</summary>
    private const float MostTolerance = 0.03f, MostForRoughShadow = 0.05f;

    /// <summary>Leaves have no outline that anybody remembers.</summary>
    private const float ToleranceOfLeaves = 1.8f;

    /// <summary>Corners of triangles; so few need no coarser mesh. Blades of grass have nothing to spare, but in crowds.</summary>
    private const int SmallMesh = 100, SmallLeaves = 300;

    private readonly Action<MeshBuilder> build;
    private readonly bool[] isAsked = new bool[tolerances.Length];
    private Lazy<MeshData>[] meshes;
    private Lazy<float[]> brightness;

    public Model(string name, Action<MeshBuilder> build)
    {
        Name = name;
        this.build = build;
        Forget();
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
    public (Vector3 Low, Vector3 High) Bounds => (MeshIn(Detail.Fine).Low, MeshIn(Detail.Fine).High);

    /// <summary>False for what is shaped for one place and shares its name with others: by that, the <see cref="Workshop"/> knows its meshes.</summary>
    public bool IsKept { get; init; } = true;

    /// <summary>For signs that are known by their outline, and for faces that are painted corner by corner.</summary>
    public bool IsNeverCoarse { get; init; }

    /// <summary>For foes on foot: in a crowd nobody looks at a single one, as players do at their own soldiers.</summary>
    public bool IsOneOfMany { get; init; }

    /// <summary>Metres that a coarse mesh may lie beside the fine one, for shapes that would be torn by more.</summary>
    public float MostCoarseness { get; init; } = float.MaxValue;

    internal List<ModelView> Views { get; } = [];

    /// <summary>That of the code which its meshes come from.</summary>
    internal int Edition { get; private set; }

    internal MeshData MeshIn(Detail detail) => meshes[(int)detail].Value;

    internal bool HasMeshIn(Detail detail) => meshes[(int)detail].IsValueCreated;

    /// <summary>Of each part, as it was painted.</summary>
    internal ReadOnlySpan<float> Brightness => brightness.Value;

    /// <summary>Makes the meshes that so many copies in a battle need, so that the first picture need not wait. From any thread.</summary>
    public void Prepare(int copies = 1)
    {
        _ = MeshIn(Quality.Current.UsualDetailFor(this, copies));
        _ = MeshIn(Detail.Shadow);
    }

    /// <summary>Until a mesh is made, which is begun in the background, a finer one stands in.</summary>
    internal Detail Ready(Detail wanted)
    {
        if (!HasMeshIn(wanted) && !isAsked[(int)wanted])
            Ask(wanted);
        var ready = wanted;
        while (ready > Detail.Fine && !HasMeshIn(ready))
            ready--;
        return ready;
    }

    /// <summary>On its own, so that only who asks pays for the closure: others look at each model in each frame.</summary>
    private void Ask(Detail detail)
    {
        isAsked[(int)detail] = true;
        Task.Run(() => MeshIn(detail));
    }

    /// <summary>Its shape is built when next needed, even if it was before.</summary>
    [MemberNotNull(nameof(meshes), nameof(brightness))]
    internal void Forget()
    {
        meshes = [.. Enum.GetValues<Detail>().Select(detail => new Lazy<MeshData>(() => Make(detail)))];
        brightness = new(() => [.. Enumerable.Range(0, Parts).Select(MeshIn(Detail.Fine).BrightnessOf)]);
        Array.Clear(isAsked);
        Edition = LiveEditing.Edition;
    }

    internal static float ToleranceOf(Detail detail) => tolerances[(int)detail];

    /// <summary>Built anew, as a part of something larger.</summary>
    public MeshBuilder Shape()
    {
        var mesh = new MeshBuilder();
        build(mesh);
        return mesh;
    }

    public override string ToString() => Name;

    private MeshData Make(Detail detail)
    {
        return IsKept ? Workshop.Make($"{Name}, {detail}", Mesh) : Mesh();

        MeshData Mesh() => detail == Detail.Fine ? Build() : Simplify(detail);
    }

    private MeshData Build()
    {
        var mesh = Shape();
        return mesh.Triangles.Count > 0 ? new MeshData(mesh) : throw new InvalidOperationException($"The model {Name} has no shape.");
    }

    private MeshData Simplify(Detail detail)
    {
        var finer = MeshIn(detail > Detail.Fair ? Detail.Fair : Detail.Fine);
        var isForShadow = detail >= Detail.Shadow;
        if (!isForShadow && IsNeverCoarse)
            return finer;
        if (!isForShadow && finer.Indices.Length <= (Sway > 0 && detail < Detail.Coarse ? SmallLeaves : SmallMesh))
            return finer;
        var most = (detail == Detail.RoughShadow ? MostForRoughShadow : MostTolerance) * (finer.High - finer.Low).Length();
        if (!isForShadow)
            most = MathF.Min(most, MostCoarseness);
        var tolerance = MathF.Min(tolerances[(int)detail] * (Sway > 0 ? ToleranceOfLeaves : 1), most);
        return Simplifier.Simplify(finer, tolerance, isForShadow, keepsNormals: Sway > 0) ?? finer;
    }
}
