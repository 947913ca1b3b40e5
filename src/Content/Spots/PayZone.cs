namespace Content;

/// <summary>
/// Where the squad can pay: it is enough that one of its members stands in the ring, or a part of what it rides. To buy a star, whoever rides must be there with
/// the middle of his vehicle. Between two fights also the price counts, under which people stop; in a fight none lies over them.
/// </summary>
internal sealed class PayZone(BaseResourceCollectorController place, SphereCollider zone) : Component, IPhysicsStep
{
    /// <summary>Metres from the middle to where the ring ends that one sees.</summary>
    public const float Ring = 1.8f;

    /// <summary>Metres to the middle of whoever has a foot in it, and of a vehicle that can buy a star.</summary>
    private const float Foot = 2;

    /// <summary>Metres in which the middle of a squad never is: none of its members stands in the ring.</summary>
    private const float Nobody = 0.1f;

    private bool isNear;

    private static VehicleUnit? Ride => PlayerController.Instance.AliveFriendlyCharacters is [VehicleUnit vehicle] ? vehicle : null;

    /// <summary>Metres to the squad's middle, which counts from there.</summary>
    private float Reach => Ride is { } ride ? FindReach(ride)
        : LevelManager.IsWaveRunning ? SquadReach.ToEntered(Node.Position, Foot) : SquadReach.ToPriced(Node.Position, Foot);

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
        return isFree && ride.Covers(Node.Position, Ring) && PlayerController.Instance.MainPointToFollow is { } lead ? lead.DistanceTo(Node.Position) : Foot;
    }
}
