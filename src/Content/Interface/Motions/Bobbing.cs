namespace Content;

/// <summary>Floats up and down.</summary>
public sealed class Bobbing(float units = 10, float seconds = 1.4f, float phase = 0) : Component, IFrameStep
{
    private float last;

    void IFrameStep.FrameStep()
    {
        var now = units * MathF.Sin((float)(Clock.RealSeconds / seconds + phase) * MathF.Tau);
        Node.LocalPosition += new Vector3(0, now - last, 0);
        last = now;
    }
}
