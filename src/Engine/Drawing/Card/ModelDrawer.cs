using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws runs of copies: those of one model in one call, and models with a single copy together.</summary>
internal sealed class ModelDrawer(GL gl, MeshStore store)
{
    /// <summary>Triangles that are handed over at once where the processor draws: its other cores begin with them while more are prepared.</summary>
    private const int Portion = 40_000;

    private readonly MeshBatch rigid = new(gl), swaying = new(gl);
    private int waiting;

    /// <summary>Since somebody set it to 0.</summary>
    public int DrawCalls { get; set; }

    public void Draw(CardModel card, CopyGroup from, CopyGroup until, Shaders shaders, bool asShadow = false)
    {
        var first = card.Start(from);
        var count = card.Start(until) - card.Start(from);
        var mesh = asShadow ? card.ShadowMesh : card.Mesh;
        if (count == 0 || (asShadow && mesh.ShadowCount == 0))
            return;
        var sways = card.Model.Sway > 0;
        var hasLooks = !asShadow && from >= CopyGroup.SpecialWithShadow;
        if (card.IsSingle && !hasLooks)
        {
            (sways ? swaying : rigid).Add(mesh, asShadow);
            Count(mesh.Count / 3, shaders);
            return;
        }
        var program = shaders[(sways ? Solids.Sways : 0) | (hasLooks ? Solids.Looks : 0)].Use()
            .Set("firstTexel", card.FirstTexel + first * card.TexelsPerCopy).Set("texelsPerCopy", card.TexelsPerCopy).Set("sway", card.Model.Sway);
        if (hasLooks)
        {
            program.Set("firstLook", card.FirstLookTexel + (first - card.Start(CopyGroup.SpecialWithShadow)) * card.TexelsPerLook)
                .Set("texelsPerLook", card.TexelsPerLook);
        }
        store.Draw(mesh, count, asShadow);
        DrawCalls++;
        Count(count * mesh.Count / 3, shaders);
    }

    /// <summary>Draws those that waited for others.</summary>
    public void Finish(Shaders shaders)
    {
        if (rigid.Count > 0)
            Finish(rigid, shaders[Solids.Singles]);
        if (swaying.Count > 0)
            Finish(swaying, shaders[Solids.Singles | Solids.Sways]);
    }

    /// <summary>Lets the processor's other cores begin with what was drawn so far. A graphics card knows itself when to begin.</summary>
    public void HandOver()
    {
        waiting = 0;
        if (Canvases.PaintsInMemory)
            gl.Flush();
    }

    private void Count(int triangles, Shaders shaders)
    {
        waiting += triangles;
        if (waiting < Portion || !Canvases.PaintsInMemory)
            return;
        Finish(shaders);
        HandOver();
    }

    private void Finish(MeshBatch batch, ShaderProgram program)
    {
        program.Use();
        batch.Draw();
        DrawCalls++;
    }
}
