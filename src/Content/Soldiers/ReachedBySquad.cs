namespace Content;

/// <summary>Widens a ring in which the squad's middle counts up to that, as soon as one of its members is seen there.</summary>
internal sealed class ReachedBySquad(SphereCollider zone) : Component, IPhysicsStep
{
    private readonly float ring = zone.Radius;

    void IPhysicsStep.PhysicsStep()
    {
        var radius = MathF.Max(ring, SquadReach.To(Node.Position, ring));
        if (zone.Radius != radius)
            zone.Radius = radius;
    }
}
