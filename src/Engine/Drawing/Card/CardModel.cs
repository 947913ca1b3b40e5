using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A model on the graphics card, and which of its copies the picture in the making needs.</summary>
internal sealed class CardModel(GL gl, Model model) : IDisposable
{
    private Detail detail;
    private readonly int[] starts = new int[(int)CopyGroup.Unseen + 1];
    private readonly CardMesh?[] meshes = new CardMesh?[(int)Detail.Shadow + 1];

    public Model Model { get; } = model;
    public int TexelsPerCopy { get; } = model.Bones * 3;
    public int TexelsPerLook { get; } = LookTexels.Count + model.Parts;

    /// <summary>The last picture that needed it.</summary>
    public long LastPicture { get; set; }

    public int FirstTexel { get; private set; }
    public int FirstLookTexel { get; private set; }

    /// <summary>The one that suits so many copies.</summary>
    public CardMesh Mesh => MeshIn(detail);
    public CardMesh ShadowMesh => MeshIn(Detail.Shadow);

    /// <summary>Where the copies of a group begin among all copies of the model.</summary>
    public int Start(CopyGroup group) => starts[(int)group];

    /// <summary>Takes room for so many copies of each group.</summary>
    public void Lay(ReadOnlySpan<int> counts, CopyTexture texels, Quality quality)
    {
        for (var group = 1; group < starts.Length; group++)
            starts[group] = starts[group - 1] + counts[group - 1];
        detail = quality.DetailFor(starts[^1] - counts[(int)CopyGroup.OnlyShadow]);
        FirstTexel = texels.Count;
        texels.Take(starts[^1] * TexelsPerCopy);
        FirstLookTexel = texels.Count;
        texels.Take((starts[^1] - Start(CopyGroup.SpecialWithShadow)) * TexelsPerLook);
    }

    public void Dispose()
    {
        foreach (var mesh in meshes)
            mesh?.Dispose();
    }

    private CardMesh MeshIn(Detail wanted) => meshes[(int)wanted] ??= new CardMesh(gl, Model.MeshIn(wanted));
}
