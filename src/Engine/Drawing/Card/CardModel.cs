namespace Engine;

/// <summary>A model on the graphics card, and which of its copies the picture in the making needs.</summary>
internal sealed class CardModel(MeshStore store, Model model, int number)
{
    private readonly StoredMesh?[] meshes = new StoredMesh?[(int)Detail.RoughShadow + 1];
    private readonly int[] starts = new int[(int)CopyGroup.Unseen + 1];
    private Detail detail, shadow;
    private int edition = model.Edition;

    public Model Model { get; } = model;
    public int TexelsPerCopy { get; } = model.Bones * 3;
    public int TexelsPerLook { get; } = LookTexels.Count + model.Parts;

    public int FirstTexel { get; private set; }
    public int FirstLookTexel { get; private set; }

    /// <summary>The one that suits so many copies of this size.</summary>
    public StoredMesh Mesh => MeshIn(detail);
    public StoredMesh ShadowMesh => MeshIn(shadow);

    /// <summary>The picture needs one copy, and so it can be drawn together with other models.</summary>
    public bool IsSingle => Start(CopyGroup.Unseen) == 1;

    /// <summary>Where the copies of a group begin among all copies of the model.</summary>
    public int Start(CopyGroup group) => starts[(int)group];

    /// <summary>Takes room for so many copies of each group, and tells the shaders where.</summary>
    public void Lay(ReadOnlySpan<int> counts, CopyTexture texels, Quality quality, float pixelsPerMetre)
    {
        if (edition != Model.Edition)
            Array.Clear(meshes);
        edition = Model.Edition;
        for (var group = 1; group < starts.Length; group++)
            starts[group] = starts[group - 1] + counts[group - 1];
        detail = Model.Ready(quality.DetailFor(Model, starts[^1] - counts[(int)CopyGroup.OnlyShadow], pixelsPerMetre));
        shadow = Model.Ready(quality.ShadowFor(Model, starts[^1]));
        FirstTexel = texels.Count;
        texels.Take(starts[^1] * TexelsPerCopy);
        FirstLookTexel = texels.Count;
        texels.Take((starts[^1] - Start(CopyGroup.SpecialWithShadow)) * TexelsPerLook);
        texels[number, 1][0] = new Vector4(FirstTexel, Model.Sway, 0, 0);
    }

    private StoredMesh MeshIn(Detail wanted) => meshes[(int)wanted] ??= store.Add(Model.MeshIn(wanted), number);
}
