namespace Game;

/// <summary>Mud, or a good road: whoever passes is slower or faster there.</summary>
public sealed class ChangeSpeedZone : Component, IFrameStep
{
    /// <summary>Added to each one's speed, as a share of it.</summary>
    public float additionalSpeedCoefficient = -0.5f;
    public required TriggerCollisionChecker collisionChecker;

    private readonly List<(Collider Collider, IOverclockable Unit)> acceleratedUnits = [];

    /// <summary>The dead, and those put away, leave without a word.</summary>
    void IFrameStep.FrameStep()
    {
        for (var i = acceleratedUnits.Count - 1; i >= 0; i--)
        {
            if (acceleratedUnits[i].Collider is var collider && (!collider.Exists() || !collider.IsEnabled))
                Release(i);
        }
    }

    protected override void Wake()
    {
        collisionChecker.OnEnter += CollisionChecker_OnEnter;
        collisionChecker.OnExit += CollisionChecker_OnExit;
    }

    protected override void Destroyed()
    {
        collisionChecker.OnEnter -= CollisionChecker_OnEnter;
        collisionChecker.OnExit -= CollisionChecker_OnExit;
    }

    private void CollisionChecker_OnEnter(Collider other)
    {
        if (other.Get<IOverclockable>() is not { } unit || Find(other) >= 0)
            return;
        acceleratedUnits.Add((other, unit));
        unit.Changes.Give(this, speed: 1 + additionalSpeedCoefficient);
    }

    private void CollisionChecker_OnExit(Collider other)
    {
        if (Find(other) is >= 0 and var index)
            Release(index);
    }

    private int Find(Collider collider)
    {
        for (var i = 0; i < acceleratedUnits.Count; i++)
        {
            if (acceleratedUnits[i].Collider == collider)
                return i;
        }
        return -1;
    }

    /// <summary>Until his last collider has left, he keeps the speed of the zone.</summary>
    private void Release(int index)
    {
        var unit = acceleratedUnits[index].Unit;
        acceleratedUnits.RemoveAt(index);
        foreach (var (_, other) in acceleratedUnits)
        {
            if (other == unit)
                return;
        }
        unit.Changes.TakeBack(this);
    }
}
