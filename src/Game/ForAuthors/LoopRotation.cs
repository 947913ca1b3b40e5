namespace Game;

/// <summary>Spins its node about the axes of the world.</summary>
public sealed class LoopRotation : Component, IFrameStep
{
    /// <summary>Degrees a second.</summary>
    public Vector3 rotateSpeed;

    private Vector3 eulerRotation;

    protected override void Enable() => eulerRotation = Node.Angles;

    void IFrameStep.FrameStep() => Node.Angles = eulerRotation += rotateSpeed * Clock.FrameSeconds;
}
