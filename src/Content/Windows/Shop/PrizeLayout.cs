namespace Content;

/// <summary>How a dozen prizes or less lie together in rows; more of them in a grid.</summary>
internal static class PrizeLayout
{
    private const float Middle = 40, TitleAbove = 150, BetweenItems = 0.1f;

    private static readonly Vector2 cell = Card.DesignSize + new Vector2(26, 40);

    /// <summary>Prizes in each row, and their size.</summary>
    private static readonly (int[] Rows, float Scale)[] arrangements =
    [
        ([1], 1.5f), ([2], 1.3f), ([3], 1.2f), ([2, 2], 1.15f), ([3, 2], 1.1f), ([3, 3], 1.1f), ([4, 3], 0.95f),
        ([4, 4], 0.95f), ([3, 3, 3], 1), ([4, 3, 3], 0.95f), ([4, 4, 3], 0.95f), ([4, 4, 4], 0.95f),
    ];

    /// <param name="on">everything lies on it</param>
    public static List<ShowRewardsLayout> AllOn(Node on) => [.. arrangements.Select(one => Rows(on, one.Rows, one.Scale)), Grid(on)];

    private static ShowRewardsLayout Rows(Node on, int[] rows, float scale)
    {
        var layout = Make(on, scale, Middle + rows.Length * cell.Y * scale / 2);
        for (var row = 0; row < rows.Length; row++)
        {
            for (var place = 0; place < rows[row]; place++)
            {
                var (x, y) = (place - (rows[row] - 1) / 2f, (rows.Length - 1) / 2f - row);
                layout.places.Add(Spot(on, x * cell.X * scale, Middle + y * cell.Y * scale));
            }
        }
        return layout;
    }

    private static ShowRewardsLayout Grid(Node on)
    {
        const float Scale = 0.72f;
        var layout = Make(on, Scale, 560);
        layout.delayBetweenShowItem = BetweenItems / 2;
        layout.parent = new Grid(5)
        {
            CellWidth = 196, CellHeight = 256, Align = Engine.Spot.Top, Rect = new Rect(1040, 1300) { Own = Engine.Spot.Top, Y = 470 },
        };
        on.Children.Add(layout.parent);
        return layout;
    }

    private static ShowRewardsLayout Make(Node on, float scale, float top) => new()
    {
        rewardItemEndScale = scale, delayBetweenShowItem = BetweenItems, delayToShowBoostButton = 0.5f, delayToShowClaimButton = 0.8f,
        youGotPosition = Spot(on, 0, top + TitleAbove),
    };

    private static Node Spot(Node on, float x, float y)
    {
        var spot = new Node("Place") { Rect = new Rect(0, 0) { X = x, Y = y } };
        on.Children.Add(spot);
        return spot;
    }
}
