using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws whatever land lies in the world, and its water.</summary>
internal sealed class GroundDrawer(GL gl, MeshStore store) : IDisposable
{
    private readonly Dictionary<Ground, CardGround> cards = [];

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

    /// <summary>How many calls it took.</summary>
    public int DrawLand(ShaderProgram program, uint layers)
    {
        var calls = 0;
        for (var i = 0; i < GroundView.Shown.Count; i++)
        {
            var view = GroundView.Shown[i];
            if ((layers & 1u << view.Node.Layer) == 0)
                continue;
            if (!cards.TryGetValue(view.Ground, out var card))
                cards[view.Ground] = card = new CardGround(gl, store, view.Ground);
            card.DrawLand(program);
            calls++;
        }
        return calls;
    }

    /// <summary>How many calls it took.</summary>
    public int DrawWater(ShaderProgram program, uint layers)
    {
        var calls = 0;
        for (var i = 0; i < GroundView.Shown.Count; i++)
        {
            var view = GroundView.Shown[i];
            if ((layers & 1u << view.Node.Layer) != 0 && cards[view.Ground].DrawWater(program))
                calls++;
        }
        return calls;
    }

    public void Clear()
    {
        foreach (var card in cards.Values)
            card.Dispose();
        cards.Clear();
    }

    public void Dispose() => Clear();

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
