namespace Content;

/// <summary>Keeps a part of the scenery in motion: it turns, bobs up and down and rocks. Nothing in the fight depends on it.</summary>
public sealed class Moving : Component, IFrameStep
{
    private Vector3 position, angles;
    private float seconds;

    /// <summary>Degrees a second.</summary>
    public Vector3 Turns { get; init; }

    /// <summary>Metres to either side.</summary>
    public Vector3 Bobs { get; init; }

    /// <summary>Degrees to either side.</summary>
    public Vector3 Rocks { get; init; }

    /// <summary>Seconds for once up and down.</summary>
    public float Beat { get; init; } = 4;

    protected override void Wake() => (position, angles) = (Node.LocalPosition, Node.LocalAngles);

    void IFrameStep.FrameStep()
    {
        if (!App.IsDrawn)
            return;
        seconds += Clock.FrameSeconds;
        var swing = MathF.Sin(seconds / Beat * MathF.Tau);
        Node.LocalPosition = position + Bobs * swing;
        Node.LocalAngles = angles + Turns * seconds + Rocks * swing;
    }
}
