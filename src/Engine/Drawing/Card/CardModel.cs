using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Where a run of copies stands among all copies of one model.</summary>
internal record struct CopyRange(int First, int Count);

/// <summary>A model on the graphics card, and which of its copies the present picture needs.</summary>
internal sealed class CardModel(GL gl, Model model) : IDisposable
{
    private CardMesh? fine, coarse;

    /// <summary>The first texel of its copies.</summary>
    public int FirstTexel { get; set; }

    public CopyRange Plain { get; set; }
    public CopyRange Shadows { get; set; }
    public bool IsCrowd { get; set; }

    public Model Model { get; } = model;
    public int TexelsPerCopy { get; } = model.Bones * 3;

    public CardMesh Mesh => IsCrowd ? coarse ??= new CardMesh(gl, Model.Coarse) : fine ??= new CardMesh(gl, Model.Fine);

    public void Dispose()
    {
        fine?.Dispose();
        coarse?.Dispose();
    }
}
