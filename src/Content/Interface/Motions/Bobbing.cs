namespace Content;

/// <summary>Floats to and fro, mostly up and down.</summary>
public sealed class Bobbing(float units = 10, float seconds = 1.4f, float phase = 0) : Component, IFrameStep
{
    private Vector3 last;

    public Vector3 Along { get; init; } = Vector3.UnitY;

    void IFrameStep.FrameStep()
    {
        var now = Along * (units * MathF.Sin((float)(Clock.RealSeconds / seconds + phase) * MathF.Tau));
        Node.LocalPosition += now - last;
        last = now;
    }
}
