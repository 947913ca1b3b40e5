namespace Content;

/// <summary>A purple key beside an upgrade: a few advertisements in a row bring what it still lacks, then it rests.</summary>
internal sealed class PaidOffer : PushButton
{
    public const float Height = 116;

    private static readonly PanelStyle cover = Panels.Flat(Panels.Locked.Bottom) with { Radius = 24 };

    private readonly BaseAnimation resting = Appearing.Fade();

    public PaidOffer(string placement) : base(Panels.Purple with { Radius = 34, Depth = 12 })
    {
        Rect = new Rect(450, Height);
        Children.Add(Picture);
        Children.Add(Amount);
        Children.Add(new AdvertisementIcon(placement, 70) { Rect = new Rect(70, 70) { At = Spot.Right, X = -30 } });
        Children.Add(new Panel(cover)
        {
            Rect = new Rect(Length.Full - 20, Length.Full - 32), Components = { new Group(), resting },
            Children = { new Row { Gap = 12, Rect = new Rect(), Children = { new TickingClock(62), Time } } },
        });
        Node.Children.Add(new Panel(Panels.Red with { Radius = 30, Depth = 5, Outline = 4.5f, Shadow = 0.25f })
        {
            Rect = new Rect(58, 58) { At = Spot.TopRight, Own = Spot.Centre, X = -16, Y = -10 }, Components = { BadgeAppears }, Children = { Left },
        });
    }

    public Image Picture { get; } = new() { Rect = new Rect(84, 84) { At = Spot.Left, X = 26 } };
    public Label Amount { get; } = new("", Lettering.Number.At(50)) { Rect = new Rect(Length.Full - 240, Length.Full) };
    public Label Time { get; } = new("", Lettering.Number.At(44)) { Rect = new Rect(200, Length.Full) };

    /// <summary>How often it can still be pressed.</summary>
    public Label Left { get; } = new("", Lettering.Number.At(34) with { Outline = 3, Drop = 1 }) { Rect = new Rect() { Y = 2 } };
    public BaseAnimation BadgeAppears { get; } = Appearing.Grow(seconds: 0.2f);

    /// <summary>What a press on it does.</summary>
    public T Does<T>(T offer) where T : ReusableButton
    {
        offer.timerAnimations.Add(resting);
        Components.Add(offer);
        return offer;
    }
}
