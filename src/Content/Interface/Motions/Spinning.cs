namespace Content;

/// <summary>Turns slowly, as rays behind a prize do.</summary>
public sealed class Spinning(float secondsPerTurn = 24) : Component, IFrameStep
{
    void IFrameStep.FrameStep() => Node.LocalAngles = new Vector3(0, 0, (float)(Clock.RealSeconds / secondsPerTurn % 1) * 360);
}
