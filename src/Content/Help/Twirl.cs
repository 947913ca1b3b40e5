namespace Content;

/// <summary>Shows itself from all sides.</summary>
internal sealed class Twirl : Component, IFrameStep
{
    private const float DegreesPerSecond = 70;

    private float yaw;

    void IFrameStep.FrameStep()
    {
        yaw = (yaw + DegreesPerSecond * Clock.FrameSeconds) % 360;
        Node.LocalRotation = Turning.FromYaw(yaw);
    }
}
