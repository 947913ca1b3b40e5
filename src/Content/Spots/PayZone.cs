namespace Content;

/// <summary>
/// Where the squad's middle can pay. Before an empty place it is enough that one of its members stands in the ring.
/// A tower asks for the middle itself: nobody should buy a star because he fights beside it.
/// </summary>
internal sealed class PayZone(BaseResourceCollectorController place, SphereCollider zone) : Component
{
    /// <summary>Metres. Whoever a rising tower pushes aside must stand outside: nobody can pay again before he has left.</summary>
    public const float Radius = 2;

    /// <summary>Metres by which a squad can be wider than its middle and still count.</summary>
    private const float MostReach = 0.9f;

    protected override void Start()
    {
        place.showResourcesZone!.OnEnter += _ => Measure();
        PlayerController.OnCharactersLanded += Measure; // near its first place a squad has no members yet when it comes
        place.OnTransferEnded += () =>
        {
            if (place.NeedsNewVisit)
                zone.Radius = Radius;
        };
    }

    protected override void Destroyed() => PlayerController.OnCharactersLanded -= Measure;

    private void Measure() => zone.Radius = Radius + (place is UpgradedTowerController { IsSpawned: true } ? 0 : Reach);

    /// <summary>Of the outermost member.</summary>
    private static float Reach
    {
        get
        {
            var reach = 0f;
            foreach (var member in PlayerController.Instance.AliveFriendlyCharacters)
            {
                if (member is FollowerPlayer follower)
                    reach = MathF.Max(reach, (follower.FollowOffset with { Y = 0 }).Length());
            }
            return MathF.Min(reach, MostReach);
        }
    }
}
