namespace Content;

/// <summary>Widens a ring in which the squad's middle counts up to that, as soon as one of its members is seen there.</summary>
internal sealed class ReachedBySquad(SphereCollider zone) : Component, IPhysicsStep
{
    private readonly float ring = zone.Radius;

    /// <summary>Somebody must really stand there: nobody should be asked for a ticket, or driven away, sooner.</summary>
    public bool IsStrict { get; init; }

    void IPhysicsStep.PhysicsStep()
    {
        var reach = IsStrict ? SquadReach.ToTouched(Node.Position, ring) : SquadReach.To(Node.Position, ring);
        zone.Radius = MathF.Max(ring, reach);
    }
}
