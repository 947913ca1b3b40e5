namespace Game;

/// <summary>Sends every enemy who enters it another way, on the same side of the road as before.</summary>
public sealed class WavePathReplacer : Component
{
    public required TriggerCollisionChecker collisionChecker;
    public List<Node> alteredPoints = [];

    protected override void Wake() => collisionChecker.OnEnter += CollisionChecker_OnEnter;

    protected override void Destroyed() => collisionChecker.OnEnter -= CollisionChecker_OnEnter;

    private void CollisionChecker_OnEnter(Collider other) =>
        other.Get<IPathFollower>()?.SetMovementByPoints(alteredPoints, float.PositiveInfinity, shouldPreserveOffset: true);
}
