namespace Content;

/// <summary>Stars that fly from towers to the counter, over everything else.</summary>
public static class RankStars
{
    /// <summary>Comes out of the tower's own star as that is lit.</summary>
    private static readonly Template<BaseAnimation> star = new("Flying/TowerStar", static () => new Image(Icons.Star)
    {
        Rect = new Rect(84, 84),
        Components =
        {
            new ScaleAnimation
            {
                setInBegin = true, showUiAnimationInfo = new(0.3f, Payment.FlightSeconds) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true },
            },
        },
    });

    public static Canvas Canvas() => new()
    {
        Order = 1, Name = "RankStars",
        Children = { new Node("Stars") { Rect = new Rect(), Components = { Controller() } } },
    };

    private static RankPointsUiController Controller() => new()
    {
        starPrefab = star, delayBetweenStars = 0.15f, flyStarSpeed = 1500, flyCurve = Curve.Through((0, 0), (0.45f, 0.25f), (1, 1)),
        controlPointXOffsetFromEnd = new(-260, 260), controlPointYOffsetFromEnd = new(-700, -450),
    };
}
