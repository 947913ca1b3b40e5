namespace Content;

/// <summary>The mark of a road on which enemies come throbs as long as they are out of view. Then they need no mark, and nothing lies over them.</summary>
internal sealed class Throbbing(Marker mark) : Component, IFrameStep
{
    /// <summary>Seconds between two beats, and how much larger it becomes.</summary>
    private const float Beat = 0.9f, Swelling = 0.22f;

    void IFrameStep.FrameStep()
    {
        var isOutOfView = mark.Arrow.IsOn;
        foreach (var part in mark.Children)
        {
            if (part != mark.Arrow)
                part.IsOn = isOutOfView;
        }
        var share = (float)(Clock.Seconds % Beat) / Beat;
        mark.Node.LocalScale = new Vector3(1 + Swelling * MathF.Exp(-5 * share) * MathF.Sin(MathF.Min(1, share * 8) * MathF.PI / 2));
    }
}
