namespace Game;

/// <summary>Comes back from afar, and flies round a place in the air while the player sees what he has earned.</summary>
internal sealed class LapOfHonour(Vector3 middle) : Component, IFrameStep
{
    /// <summary>Metres, and degrees.</summary>
    public const float Radius = 3.5f;
    private const float From = 30, DegreesPerSecond = 45, Bank = 14;

    /// <summary>Seconds after which a third of the way to it is left.</summary>
    private const float Approach = 0.7f;

    private float seconds;

    void IFrameStep.FrameStep()
    {
        seconds += Clock.RealFrameSeconds;
        var yaw = seconds * DegreesPerSecond;
        var away = Radius + From * MathF.Exp(-seconds / Approach);
        Node.Position = middle + Vector3.Transform(Vector3.UnitZ * away, Turning.FromYaw(yaw));
        Node.Angles = new Vector3(0, yaw + 90, -Bank);
    }
}
