namespace Content;

/// <summary>
/// Lies on a tower that is offered for an advertisement: until it is built, one sees it from the road, and its sign hangs over the heads of those who
/// stand there.
/// </summary>
internal sealed class SeenFromRoad(UpgradedTowerController spot) : Component
{
    private const float Metres = 25;

    private static readonly Vector3 place = new(0, 4.8f, 0);

    protected override void Start()
    {
        if (spot is not { IsSpawned: false, isRewarded: true })
            return;
        var (sign, sight) = (spot.gateCurrencyPopup!, spot.showResourcesZone!.Node.Need<SphereCollider>());
        var (usualPlace, usualMetres) = (sign.Node.LocalPosition, sight.Radius);
        sign.rewardInfo.rewardView!.Need<SeenNearby>().Metres = Metres;
        sign.Node.LocalPosition = place;
        sight.Radius = Metres;
        spot.OnSpawned += (_, _) =>
        {
            sign.Node.LocalPosition = usualPlace;
            sight.Radius = usualMetres;
        };
    }
}
