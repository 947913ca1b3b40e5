namespace Game;

/// <summary>Mud, or a good road: whoever passes is slower or faster there.</summary>
public sealed class ChangeSpeedZone : Component, IFrameStep
{
    /// <summary>Added to each one's speed, as a share of it.</summary>
    public float additionalSpeedCoefficient = -0.5f;
    public required TriggerCollisionChecker collisionChecker;

    private readonly Occupants<IOverclockable> passers = new();

    void IFrameStep.FrameStep() => passers.ForgetAbsent();

    protected override void Wake()
    {
        collisionChecker.OnEnter += CollisionChecker_OnEnter;
        collisionChecker.OnExit += passers.Leave;
        passers.OnLeft += unit => unit.Changes.TakeBack(this);
    }

    protected override void Disable() => passers.Clear();

    protected override void Destroyed()
    {
        collisionChecker.OnEnter -= CollisionChecker_OnEnter;
        collisionChecker.OnExit -= passers.Leave;
    }

    private void CollisionChecker_OnEnter(Collider other)
    {
        if (other.Get<IOverclockable>() is { } unit && passers.Enter(other, unit))
            unit.Changes.Give(this, speed: 1 + additionalSpeedCoefficient);
    }
}
