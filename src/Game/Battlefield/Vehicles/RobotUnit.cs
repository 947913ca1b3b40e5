namespace Game;

/// <summary>Shakes the ground when it runs.</summary>
public sealed class RobotUnit : VehicleUnit
{
    /// <summary>Metres per second.</summary>
    public float velocityThresholdToEnableCameraShake;
    public float shakeCameraTime, shakeCameraAmplitude;

    private bool isShaking;

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (isAlive && rigidbody!.Velocity.Length() > velocityThresholdToEnableCameraShake)
        {
            isShaking = true;
            CameraController.Instance.ShakeCurrentCamera(shakeCameraTime, shakeCameraAmplitude);
        }
        else if (isShaking)
        {
            isShaking = false;
            CameraController.Instance.ShakeCurrentCamera(0, 0);
        }
    }

    public override void Spawn(Action? callback)
    {
        base.Spawn(callback);
        meshRenderer?.Node.IsOn = true;
    }
}
