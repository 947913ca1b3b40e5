namespace Content;

/// <summary>A body on springs: it leans out of curves, dips when it brakes, and swings back.</summary>
internal sealed class Suspension(BaseCharacter vehicle, Node body) : Component, IPhysicsStep
{
    private const float Stiffness = 110, Damping = 9;

    /// <summary>For each metre a second by which the body is slower or faster than its wheels.</summary>
    private const float Degrees = 2.6f, MostDegrees = 9;

    private Vector3 velocity, swing;

    void IPhysicsStep.PhysicsStep()
    {
        if (!vehicle.IsAlive)
            return;
        var wheels = vehicle.Rigidbody!;
        var behind = wheels.Velocity - velocity;
        swing += (behind * Stiffness - swing * Damping) * Clock.PhysicsStep;
        velocity += swing * Clock.PhysicsStep;
        var lean = Vector3.Transform(behind, Quaternion.Conjugate(wheels.Rotation)) * Degrees;
        body.LocalAngles = new Vector3(-Math.Clamp(lean.Z, -MostDegrees, MostDegrees), 0, Math.Clamp(lean.X, -MostDegrees, MostDegrees));
    }
}
