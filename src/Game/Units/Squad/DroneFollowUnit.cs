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

    /// <summary>Its gun also looks up and down.</summary>
    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        base.SetBodyRotation(direction, isInstance);
        if (!IsInFight || enemy is null || weapon is null || BulletController is not { } controller)
            return;
        var way = controller.Node.Position - GetCenterPositionForUnit(enemy);
        var pitch = float.RadiansToDegrees(MathF.Asin(way.ToDirection().Y));
        weapon.Node.Angles = weapon.Node.Angles with { Z = pitch };
    }
}
