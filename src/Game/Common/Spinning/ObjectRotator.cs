namespace Game;

/// <summary>Spins its node about its own axes.</summary>
public sealed class ObjectRotator : Component, IFrameStep
{
    /// <summary>Degrees a second.</summary>
    public Vector3 rotateVector;

    void IFrameStep.FrameStep() => Node.Rotation *= Turning.FromAngles(rotateVector * Clock.FrameSeconds);
}
