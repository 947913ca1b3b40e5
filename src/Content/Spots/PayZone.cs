namespace Content;

/// <summary>
/// Where the squad can pay: it is enough that one of its members stands in the ring or under the price, where people stop; or, for whatever is still to be built,
/// that what it rides covers a part of the ring.
/// </summary>
internal sealed class PayZone(BaseResourceCollectorController place, SphereCollider zone) : Component, IPhysicsStep
{
    /// <summary>Metres from the middle to where the ring ends that one sees.</summary>
    public const float Ring = 1.8f;

    /// <summary>Metres to the middle of whoever has a foot in it.</summary>
    private const float Foot = 2;

    /// <summary>Metres in which the middle of a squad never is: none of its members stands in the ring.</summary>
    private const float Nobody = 0.1f;

    private bool isNear;

    private bool IsToBeBuilt => place is UpgradedTowerController { IsSpawned: false, isRewarded: false } or OneTimeDefenceUnit;

    void IPhysicsStep.PhysicsStep()
    {
        if (isNear && !place.IsTransferring)
            zone.Radius = FindReach();
    }

    protected override void Start()
    {
        place.showResourcesZone!.OnEnter += _ => isNear = true;
        place.showResourcesZone.OnExit += other => isNear &= PointToFollow.Of(other) is null;
    }

    /// <summary>Metres to the squad's middle, which counts from there.</summary>
    private float FindReach()
    {
        var reach = SquadReach.ToPriced(Node.Position, Foot);
        if (PlayerController.Instance is not { AliveFriendlyCharacters: [VehicleUnit ride], MainPointToFollow: { } lead })
            return MathF.Max(Nobody, reach);
        return MathF.Max(Foot, IsToBeBuilt && ride.Covers(Node.Position, Ring) ? lead.DistanceTo(Node.Position) : reach);
    }
}
