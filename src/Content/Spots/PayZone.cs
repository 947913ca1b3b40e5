namespace Content;

/// <summary>
/// Where the squad can pay: it is enough that one of its members stands in the ring, or a part of what it rides. To buy a star, whoever rides must be there with
/// the middle of his vehicle.
/// </summary>
internal sealed class PayZone(BaseResourceCollectorController place, SphereCollider zone) : Component, IPhysicsStep
{
    /// <summary>Metres from the middle to where the ring ends that one sees.</summary>
    public const float Ring = 1.8f;

    /// <summary>Metres in which the middle of a vehicle must be, and of a squad of whom nobody stands in the ring: too few for it.</summary>
    private const float Vehicle = 2, Nobody = 0.1f;

    private bool isNear;

    private static VehicleUnit? Ride => PlayerController.Instance.AliveFriendlyCharacters is [VehicleUnit vehicle] ? vehicle : null;

    /// <summary>Metres to the squad's middle, which counts from there.</summary>
    private float Reach => Ride is { } ride ? FindReach(ride) : SquadReach.ToPriced(Node.Position, Ring);

    void IPhysicsStep.PhysicsStep()
    {
        if (isNear && !place.IsTransferring)
            zone.Radius = MathF.Max(Nobody, Reach);
    }

    protected override void Start()
    {
        place.showResourcesZone!.OnEnter += _ => isNear = true;
        place.showResourcesZone.OnExit += other => isNear &= PointToFollow.Of(other) is null;
    }

    private float FindReach(VehicleUnit ride)
    {
        var isFree = place is UpgradedTowerController { IsSpawned: false, isRewarded: false } or OneTimeDefenceUnit;
        return isFree && ride.Covers(Node.Position, Ring) && PlayerController.Instance.MainPointToFollow is { } lead ? lead.DistanceTo(Node.Position) : Vehicle;
    }
}
