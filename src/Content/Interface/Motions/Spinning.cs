namespace Content;

/// <summary>Turns slowly, as rays behind a prize do.</summary>
public sealed class Spinning(float secondsPerTurn = 24) : Component, IFrameStep
{
    void IFrameStep.FrameStep() => Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)(Clock.RealSeconds / secondsPerTurn % 1) * MathF.Tau);
}
