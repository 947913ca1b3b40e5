namespace Game;

/// <summary>
/// Keeps its body on the ground, whatever the slope. A ray that starts above it, a little ahead of its way, tells how high the ground is;
/// a pull brings the body there.
/// </summary>
public abstract class GroundingObject : Component
{
    private const float GRAVITY_MULTIPLIER = 50;

    /// <summary>Whoever stands exactly on the ground is still pulled down a little.</summary>
    private const float GRAVITY_APPLY_THRESHOLD = 0.01f;
    private const float DIRECTION_DISTANCE_MULTIPLIER = 0.25f;
    private const float RayStartHeight = 10, RayLength = 100;

    /// <summary>Metres that nobody sees, and for which nobody is pulled: a body at rest costs nothing, and half a crowd stands in a fight.</summary>
    private const float NearEnough = 0.002f;

    /// <summary>Metres of difference from which the pull is strongest.</summary>
    public float maxGravityApplyDistance = 0.5f;

    /// <summary>Metres ahead from which the next ray falls; 0 for the usual ones.</summary>
    public float directionDistanceMultiplierOverride;

    private Body? groundingRigidbody;
    private int registeredRaycastIndex = -1;

    protected override void Wake() => groundingRigidbody = Get<Body>();

    protected override void Enable() => BatchRaycastManager.Instance.TryRegisterRaycastCommandUser(out registeredRaycastIndex);

    protected override void Disable()
    {
        if (BatchRaycastManager.IsInstanceExist)
            BatchRaycastManager.Instance.TryUnregisterUser(registeredRaycastIndex);
    }

    /// <summary>One step on the ground, with the answer to the last frame's ray. False when there was none, or the body is held.</summary>
    /// <param name="direction">where the object goes</param>
    /// <param name="isNeedOverrideYPosition">holds it at a height of its own, whatever the ground</param>
    public bool TryToApplyGravity(Vector3 direction, bool isNeedOverrideYPosition, float overridedYPosition)
    {
        if (groundingRigidbody is not { } body)
            return false;
        var position = body.Position;
        if (isNeedOverrideYPosition)
        {
            body.MoveTo(position with { Y = overridedYPosition });
            return false;
        }
        if (body.IsKinematic)
            return false;
        var rays = BatchRaycastManager.Instance;
        var ground = rays.GetRaycastResult(registeredRaycastIndex);
        body.Velocity = body.Velocity with { Y = 0 };
        var isThere = ground.Exists();
        if (isThere)
        {
            var difference = position.Y - ground.Point.Y + GRAVITY_APPLY_THRESHOLD;
            var share = Math.Clamp(difference / maxGravityApplyDistance, -1, 1);
            if (MathF.Abs(difference) > NearEnough)
                body.AddAcceleration(Physics.Gravity * (share * GRAVITY_MULTIPLIER * body.Drag * Clock.PhysicsStep));
        }
        var ahead = directionDistanceMultiplierOverride > 0 ? directionDistanceMultiplierOverride : DIRECTION_DISTANCE_MULTIPLIER;
        rays.TryAddRaycastCommand(
            registeredRaycastIndex, position + direction * ahead + Vector3.UnitY * RayStartHeight, -Vector3.UnitY, RayLength, LayerMask.Ground);
        return isThere;
    }
}
