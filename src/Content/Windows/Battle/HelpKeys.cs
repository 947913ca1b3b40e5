namespace Content;

/// <summary>Help from the air, for an advertisement or a ticket: at the right thumb, over the place of the next wave.</summary>
internal static class HelpKeys
{
    private const float Side = 190, Gap = 34, Lowest = 330;

    private static readonly Curve pulse = Curve.Through((0, 1), (0.5f, 1.06f), (1, 1));

    public static IEnumerable<Node> Build() =>
    [
        Place(0, "Bomber", Icons.Bomber, Panels.Blue, static key => new HelpBomberPlaneUiController { button = key }),
        Place(1, "Bomb", Icons.FallingBomb, Panels.Red, static key => new HelpBombUiController { button = key }),
    ];

    private static Node Place(int number, string name, Icon icon, PanelStyle style, Func<CustomButton, HelpOfferButton> offer)
    {
        var pop = Appearing.Grow();
        var button = new CustomButton();
        var sender = offer(button);
        var key = new PushButton(style with { Radius = 46, Depth = 18 })
        {
            Name = name, Rect = new Rect(),
            Components =
            {
                pop, new Heard(pop) { Coming = ButtonSounds.Notice }, button,
                new LoopScaleButtonAnimation { animationInfo = new(0.9f, 0) { curve = pulse, isNeedIgnoreTimeScale = true } },
            },
            Children =
            {
                new Image(icon) { Rect = new Rect(140, 140) { Y = 4 } },
                new AdvertisementIcon(sender.RewardOfferName, 76) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = 26, Y = 26 } },
            },
        };
        return new Node($"{name}Place")
        {
            Rect = new Rect(Side, Side) { At = Spot.BottomRight, X = -Space.Margin, Y = Lowest + number * (Side + Gap) },
            Components = { sender }, Children = { key },
        };
    }
}
