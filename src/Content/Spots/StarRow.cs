namespace Content;

/// <summary>Stars over a tower: three in a row, and a large one that joins them when it is offered.</summary>
internal static class StarRow
{
    private const int Count = 4;
    private const float Gap = 0.42f, Size = 0.46f, LastSize = 0.62f, Pull = 3;

    /// <summary>A little nearer to the player, so that the lit star covers its frame.</summary>
    private static readonly Vector3 before = new(0, 0.02f, -0.02f);

    public static UpgradedUnitStarsComponent At(float height)
    {
        var stars = new UpgradedUnitStarsComponent
        {
            isExclusiveLastStar = true, moveAmplitude = Gap / 2, moveStarsAnimationInfo = new(0.3f, 0) { ease = Ease.OutCubic },
        };
        var row = new Node("Stars") { LocalPosition = new Vector3(0, height, 0), Components = { stars } };
        for (var i = 0; i < Count; i++)
        {
            var isLast = i == Count - 1;
            var place = new Vector3((i - 1) * Gap, 0, 0);
            var size = new Vector2(isLast ? LastSize : Size);
            stars.backgroundStarsAnimations.Add(Add(row, place, new WorldPicture(Icons.Star) { Size = size, Tint = 0x5A4038, Pull = Pull }, 0.2f));
            stars.foregroundStarsAnimations.Add(Add(row, place + before, new WorldPicture(Icons.Star) { Size = size, Pull = Pull }, 0.45f));
        }
        stars.exclusiveStarBackgroundSpriteRenderer = stars.backgroundStarsAnimations[^1].Node.Get<WorldPicture>();
        return stars;
    }

    private static ScaleAnimation Add(Node row, Vector3 place, WorldPicture picture, float seconds)
    {
        var grow = new ScaleAnimation
        {
            setInBegin = true, showUiAnimationInfo = new(seconds, Payment.FlightSeconds) { curve = Springs.Overshoot },
            hideUiAnimationInfo = new(0.2f, 0) { ease = Ease.InQuad },
        };
        row.Children.Add(new Node("Star") { Layer = Layer.Sign, LocalPosition = place, Components = { picture, grow } });
        return grow;
    }
}
