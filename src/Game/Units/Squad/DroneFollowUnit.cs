namespace Game;

/// <summary>A member of the squad that flies.</summary>
public sealed class DroneFollowUnit : FollowerPlayer
{
    /// <summary>Degrees a second.</summary>
    public float propellerRotationSpeed;
    public DronePropeller dronePropeller;

    public override void FrameStep()
    {
        base.FrameStep();
        dronePropeller.AddYAngle(propellerRotationSpeed * Clock.FrameSeconds);
    }
}
