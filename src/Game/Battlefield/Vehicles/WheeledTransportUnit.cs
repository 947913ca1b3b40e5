namespace Game;

/// <summary>Steers with its front wheels.</summary>
public class WheeledTransportUnit : VehicleUnit
{
    private new const float BODY_ROTATION_ANGLE = 180;

    /// <summary>The gun only reaches so many degrees off the nose, and points ahead for everybody else.</summary>
    public bool isNeedLimitGunAngle;
    public float deactivateGunAngle;

    public bool isNeedRotateWheels = true;

    /// <summary>Degrees that the wheels turn at most, and degrees off its way from which they do.</summary>
    public float maxWheelAngle, bodyAngleToMaxWheelRotation;

    /// <summary>Share of the way that they turn in a second.</summary>
    public float wheelRotationSpeed;
    public Node[] forwardWheels = [];

    /// <summary>For wheels that do not roll by themselves; degrees a second.</summary>
    public bool isNeedSpinWheels;
    public float wheelSpinSpeed;
    public Node[] backwardWheels = [];

    private float spin;

    public override void Initialize()
    {
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }

    /// <summary>The hull always turns to where it drives, also away from its target.</summary>
    public override void SetRotation(Vector3 direction, bool isInstance)
    {
        base.SetRotation(isBackward ? -direction : direction, isInstance);
        if (isNeedSpinWheels)
            spin = (spin - wheelSpinSpeed * Clock.FrameSeconds) % 360;
        var angle = Vector3Extensions.SignedAngle(Node.Forward, direction, Vector3.UnitY);
        var share = bodyAngleToMaxWheelRotation == 0 || !isNeedRotateWheels ? 0 : Math.Clamp(angle / bodyAngleToMaxWheelRotation, -1, 1);
        var steered = Turning.FromAngles(new Vector3(spin, share * maxWheelAngle, 0));
        foreach (var wheel in forwardWheels)
            wheel.LocalRotation = Turning.Blend(wheel.LocalRotation, steered, Math.Clamp(Clock.FrameSeconds * wheelRotationSpeed, 0, 1));
        foreach (var wheel in backwardWheels)
            wheel.LocalRotation = Turning.FromAngles(new Vector3(spin, 0, 0));
    }

    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        var behind = -Node.Forward;
        base.SetBodyRotation(isNeedLimitGunAngle && direction.AngleTo(behind) > deactivateGunAngle ? behind : direction, isInstance);
    }
}
