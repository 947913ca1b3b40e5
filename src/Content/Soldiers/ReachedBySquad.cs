namespace Content;

/// <summary>Widens a ring in which the squad's middle counts up to that, as soon as one of its members is seen there.</summary>
internal sealed class ReachedBySquad(SphereCollider zone) : Component, IPhysicsStep
{
    private readonly float ring = zone.Radius;

    /// <summary>Somebody must really stand there: nobody should be asked for a ticket sooner.</summary>
    public Func<bool> AsksForTicket { get; init; } = static () => false;

    void IPhysicsStep.PhysicsStep()
    {
        var reach = AsksForTicket() ? SquadReach.ToTouched(Node.Position, ring) : SquadReach.To(Node.Position, ring);
        zone.Radius = MathF.Max(ring, reach);
    }
}
