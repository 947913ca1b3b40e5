namespace Content;

/// <summary>Hops a little now and then, to be noticed.</summary>
public sealed class Nudging : Component, IFrameStep
{
    private const float Beat = 2.4f, Hop = 0.16f;

    void IFrameStep.FrameStep()
    {
        var share = (float)(Clock.RealSeconds % Beat / Beat);
        var hop = MathF.Max(0, MathF.Sin(share * 20)) * MathF.Max(0, 1 - share * 3);
        Node.LocalScale = new Vector3(1 + Hop * hop);
    }
}
