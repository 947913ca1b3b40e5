using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws whatever land lies in the world, and its water.</summary>
internal sealed class GroundDrawer(GL gl) : IDisposable
{
    private readonly Dictionary<Ground, CardGround> cards = [];
    private readonly List<Ground> gone = [];

    /// <summary>How many calls it took.</summary>
    public int DrawLand(ShaderProgram program, uint layers)
    {
        ForgetUnused();
        var calls = 0;
        foreach (var view in GroundView.Shown)
        {
            if ((layers & 1u << view.Node.Layer) == 0)
                continue;
            if (!cards.TryGetValue(view.Ground, out var card))
                cards[view.Ground] = card = new CardGround(gl, view.Ground);
            card.DrawLand(program);
            calls++;
        }
        return calls;
    }

    /// <summary>How many calls it took.</summary>
    public int DrawWater(ShaderProgram program, uint layers)
    {
        var calls = 0;
        foreach (var view in GroundView.Shown)
        {
            if ((layers & 1u << view.Node.Layer) != 0 && cards[view.Ground].DrawWater(program))
                calls++;
        }
        return calls;
    }

    public void Dispose()
    {
        foreach (var card in cards.Values)
            card.Dispose();
    }

    private void ForgetUnused()
    {
        foreach (var ground in cards.Keys)
        {
            var isShown = false;
            foreach (var view in GroundView.Shown)
                isShown |= view.Ground == ground;
            if (!isShown)
                gone.Add(ground);
        }
        foreach (var ground in gone)
        {
            cards[ground].Dispose();
            cards.Remove(ground);
        }
        gone.Clear();
    }
}
