namespace Content;

/// <summary>Widens a ring in which the squad's middle counts, so that it is enough if one of its members stands there.</summary>
internal sealed class ReachedBySquad(SphereCollider zone) : Component, IPhysicsStep
{
    private readonly float radius = zone.Radius;

    void IPhysicsStep.PhysicsStep()
    {
        var reached = radius + SquadReach.Measure();
        if (zone.Radius != reached)
            zone.Radius = reached;
    }
}
