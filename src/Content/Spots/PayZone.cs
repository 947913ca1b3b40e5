namespace Content;

/// <summary>
/// Where the squad can pay: it is enough that one of its members stands in the ring, or a part of what it rides. The squad's middle itself must be there for
/// an offer, which nobody should get in passing, and to buy a star for whoever rides.
/// </summary>
internal sealed class PayZone(BaseResourceCollectorController place, SphereCollider zone) : Component, IPhysicsStep
{
    /// <summary>Metres.</summary>
    public const float Radius = 2;

    /// <summary>Metres from the middle to where the ring ends that one sees.</summary>
    private const float Ring = 1.8f;

    private bool isNear;

    private static VehicleUnit? Ride => PlayerController.Instance.AliveFriendlyCharacters is [VehicleUnit vehicle] ? vehicle : null;

    void IPhysicsStep.PhysicsStep()
    {
        if (isNear && !place.IsTransferring)
            zone.Radius = MathF.Max(Radius, FindReach());
    }

    protected override void Start()
    {
        place.showResourcesZone!.OnEnter += _ => isNear = true;
        place.showResourcesZone.OnExit += other => isNear &= PointToFollow.Of(other) is null;
    }

    /// <summary>Metres to the squad's middle, if it counts from there.</summary>
    private float FindReach()
    {
        if (place.isRewarded)
            return 0;
        if (Ride is not { } ride)
            return SquadReach.To(Node.Position, Ring);
        var isFree = place is not UpgradedTowerController { IsSpawned: true };
        return isFree && ride.Covers(Node.Position, Ring) && PlayerController.Instance.MainPointToFollow is { } lead ? lead.DistanceTo(Node.Position) : 0;
    }
}
