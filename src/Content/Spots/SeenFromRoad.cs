namespace Content;

/// <summary>
/// Lies on a tower that is offered for an advertisement: until it is built, one sees it from the road, and its sign hangs over the heads of those who
/// stand there.
/// </summary>
internal sealed class SeenFromRoad(UpgradedTowerController spot) : Component
{
    private const float Metres = 25;

    private static readonly Vector3 place = new(0, 4.8f, 0);

    private bool IsOffered => spot is { IsSpawned: false, isRewarded: true };

    protected override void Start()
    {
        if (!IsOffered)
            return;
        var sign = spot.gateCurrencyPopup!;
        var usual = sign.Node.LocalPosition;
        sign.Node.LocalPosition = place;
        sign.rewardInfo.rewardView!.Need<SeenNearby>().Metres = Metres;
        spot.OnSpawned += (_, _) => sign.Node.LocalPosition = usual;
        spot.showResourcesZone!.OnExit += _ => Show();
        Show();
    }

    private void Show()
    {
        if (!IsOffered)
            return;
        spot.gateCurrencyPopup!.Initialize(spot.currentResourceAmount, spot.neededResourceAmount, isReinitialize: false, isNeedShow: true);
        spot.ShowHologram();
    }
}
