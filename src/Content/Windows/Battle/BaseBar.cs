namespace Content;

/// <summary>The base's health. It comes with a hit, shows for a moment what that cost, and goes when all is quiet.</summary>
internal static class BaseBar
{
    private static readonly PanelPicture loss = new("Bars/BaseLoss", Panels.Flat(Colours.Red));

    /// <summary>Its right end lies where the health ended.</summary>
    private static readonly Template<Image> lost = new("Bars/BaseLost", static () =>
        new Image(loss) { FillWay = FillWay.Right, Rect = new Rect(Length.Full - 16, Length.Full - 16) { At = Spot.Left, Own = Spot.Right } });

    public static Node Build()
    {
        var pop = Appearing.Grow();
        var health = new Image(BarFill.Green) { Rect = new Rect(Length.Full - 16, Length.Full - 16) { At = Spot.Left, X = 8 } };
        var bar = new PlayerBaseBar
        {
            showHideAnimation = pop, healthImage = health, redHealthImage = lost, changeHealthAnimationInfo = new(0.15f, 0),
            fadeRedHealthAnimationInfo = new(0.3f, 0), minDurationForHideRedHealth = 0.5f, maxShowTimeRedHealth = 1.5f,
        };
        return new Panel(Panels.Dark with { Radius = 24 })
        {
            Name = "BaseHealth", Rect = new Rect(460, 48) { At = Spot.Top, Y = -256 }, Components = { pop, bar },
            Children = { health, new Image(Icons.Home) { Rect = new Rect(76, 76) { At = Spot.Left, Own = Spot.Centre, Y = 4 } } },
        };
    }
}
