namespace Game;

/// <summary>Has a driver who is thrown out at the end, and front wheels that steer.</summary>
public class EnemyMachine : EnemyVehicle
{
    private const float BODY_ROTATION_ANGLE = 90;

    public ObjectRagdoll? vehicleSoldier;
    public Vector3 soldierDieForce;

    /// <summary>Degrees that the wheels turn at most, and degrees off its way from which they do.</summary>
    public float maxWheelAngle, bodyAngleToMaxWheelRotation;

    /// <summary>Share of the way that they turn in a second.</summary>
    public float wheelRotationSpeed;

    /// <summary>They steer about their own z.</summary>
    public Node[] forwardWheels = [];

    public override void Initialize()
    {
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        vehicleSoldier?.ThrowOut(soldierDieForce);
    }

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        vehicleSoldier?.SeatAgain();
    }

    public override void SetRotation(Vector3 direction, bool isInstance)
    {
        base.SetRotation(direction, isInstance);
        if (!isNeedMove || !App.IsDrawn) // wheels are only looked at
            return;
        var angle = Vector3Extensions.SignedAngle(Node.Forward with { Y = 0 }, direction, Vector3.UnitY);
        var share = bodyAngleToMaxWheelRotation == 0 ? 0 : Math.Clamp(angle / bodyAngleToMaxWheelRotation, -1, 1);
        foreach (var wheel in forwardWheels)
        {
            var goal = Turning.FromAngles(new Vector3(wheel.LocalAngles.X, 0, -share * maxWheelAngle));
            wheel.LocalRotation = Quaternion.Lerp(wheel.LocalRotation, goal, Math.Clamp(Clock.FrameSeconds * wheelRotationSpeed, 0, 1));
        }
    }
}
