using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws whatever land lies in the world, and its water.</summary>
internal sealed class GroundDrawer(GL gl, MeshStore store) : IDisposable
{
    private readonly Dictionary<Ground, CardGround> cards = [];
    private readonly Dictionary<Raster, CardTexture> dabs = [];
    private readonly List<CardGround> present = [];
    private Sight sight;

    /// <summary>A land that was drawn is no longer there.</summary>
    public bool HasLost
    {
        get
        {
            foreach (var ground in cards.Keys)
            {
                if (!IsShown(ground))
                    return true;
            }
            return false;
        }
    }

    /// <summary>Finds the pieces of land that a picture shows.</summary>
    public void Gather(in Sight sight, uint layers)
    {
        this.sight = sight;
        present.Clear();
        foreach (var view in GroundView.Shown)
        {
            var ground = view.Ground;
            if ((layers & 1u << view.Node.Layer) == 0 || !sight.Sees(ground.Middle, ground.Radius))
                continue;
            if (!cards.TryGetValue(ground, out var card))
                cards[ground] = card = new CardGround(gl, store, ground, FindDabs(ground.Dabs));
            present.Add(card);
        }
    }

    /// <summary>How many calls it took.</summary>
    public int DrawLand(ShaderProgram program)
    {
        foreach (var card in present)
            card.DrawLand(program, sight);
        return present.Count;
    }

    /// <summary>How many calls it took.</summary>
    public int DrawWater(ShaderProgram program)
    {
        var calls = 0;
        foreach (var card in present)
            calls += card.DrawWater(program) ? 1 : 0;
        return calls;
    }

    public void Clear()
    {
        foreach (var card in cards.Values)
            card.Dispose();
        foreach (var texture in dabs.Values)
            texture.Dispose();
        cards.Clear();
        dabs.Clear();
    }

    public void Dispose() => Clear();

    private CardTexture FindDabs(Raster raster)
    {
        if (!dabs.TryGetValue(raster, out var texture))
            dabs[raster] = texture = new CardTexture(gl, raster, repeats: true);
        return texture;
    }

    private static bool IsShown(Ground ground)
    {
        for (var i = 0; i < GroundView.Shown.Count; i++)
        {
            if (GroundView.Shown[i].Ground == ground)
                return true;
        }
        return false;
    }
}
