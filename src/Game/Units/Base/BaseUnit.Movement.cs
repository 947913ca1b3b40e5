namespace Game;

/// <summary>Where it is, and what pushes it about.</summary>
public abstract partial class BaseUnit
{
    private const float DEFAULT_MOVE_THRESHOLD = 0.05f;

    public float punchForce = 3;
    public bool isReadyToPunch = true;

    /// <summary>Metres per second below which a push is not worth it.</summary>
    public bool shouldOverrideMoveThreshold;
    public float overridenMoveThreshold = 0.15f;

    /// <summary>Metres from its feet to its middle, as large as it is now.</summary>
    private float centreHeight;

    public event Action<IClimbable>? OnClimbingDisabled;

    public float PunchForce => punchForce;
    public bool IsReadyToPunch => isReadyToPunch;
    public ClimbState ClimbState { get; set; }

    /// <summary>As simulated; the node may be shown between two steps.</summary>
    public Vector3 Position => rigidbody?.Position ?? Node.Position;

    /// <summary>As simulated, too.</summary>
    public Quaternion Rotation => rigidbody?.Rotation ?? Node.Rotation;
    public Vector3 Forward => Turning.Ahead(Rotation);

    public void TeleportToPostion(Vector3 position)
    {
        if (rigidbody is null)
            Node.Position = position;
        else
            rigidbody.MoveTo(position);
    }

    /// <summary>To a height in the world.</summary>
    public virtual void Climb(float height)
    {
        if (isAlive)
            Node.Position = Node.Position with { Y = height };
    }

    /// <summary>In each physics step: only the drag turns these pushes into a speed.</summary>
    /// <param name="isNeedOverrideYPosition">holds it at a height of its own, whatever the ground</param>
    public void MoveUnitRigidBodyByVelocity(Vector3 velocity, bool isNeedOverrideYPosition, float yOverrideValue)
    {
        TryToApplyGravity(velocity.ToDirection(), isNeedOverrideYPosition, yOverrideValue);
        PushOverGround(velocity);
    }

    private void MeasureCentre() => centreHeight = (unitDataBehaviour?.YOffsetForCenterObject ?? 0) * Changes.Size;

    protected void PushOverGround(Vector3 velocity)
    {
        var level = velocity with { Y = 0 };
        var threshold = shouldOverrideMoveThreshold ? overridenMoveThreshold : DEFAULT_MOVE_THRESHOLD;
        if (level.LengthSquared() > threshold * threshold)
            rigidbody?.AddVelocity(level);
    }

    /// <param name="direction">of the push under the second balance; zero for away from the explosion</param>
    public void Explode(float explosionForce, Vector3 direction, Vector3 explosivePosition, float explosiveRadius, bool isHeavyComponentAvailable)
    {
        if (rigidbody is null)
            return;
        if (isHeavyComponentAvailable && GetUnitComponent<HeavyUnitComponent>() is { } heavy)
            explosionForce *= heavy.ExplodeForceMultiplier;
        if (AbTestController.IsNewLevelsSettings && !direction.IsNothing())
            rigidbody.AddForce(direction * explosionForce);
        else
            rigidbody.AddBlast(explosivePosition, explosionForce, explosiveRadius);
    }

    /// <summary>Its middle, or a place beside it, in metres along its own directions.</summary>
    public Vector3 GetCenterUnitPosition(Vector3 offset)
    {
        var height = offset.Y + centreHeight;
        if (offset is { X: 0, Z: 0 }) // it stands upright
            return Position + new Vector3(0, height, 0);
        offset = new Vector3(offset.X, height, offset.Z);
        return rigidbody is null
            ? Node.Position + Vector3.Transform(offset, Node.Rotation)
            : rigidbody.Position + Vector3.Transform(offset, rigidbody.Rotation);
    }
}
