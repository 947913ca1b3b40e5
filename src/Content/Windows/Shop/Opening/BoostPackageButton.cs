namespace Content;

/// <summary>Doubles a reward for a field report, or for nothing once it was made free.</summary>
internal sealed class BoostPackageButton : PushButton
{
    private readonly Label caption = new("Double one!", Lettering.Key.At(46)) { Rect = new Rect(Length.Full - 150, Length.Full) { X = -44 } };
    private readonly AdvertisementIcon report = new(OpenPackageWindow.BOOST_PLACEMENT, 84) { Rect = new Rect(84, 84) { At = Spot.Right, X = -28 } };

    public BoostPackageButton(float height) : base(Panels.Purple with { Radius = 44, Depth = 16 })
    {
        Rect = new Rect(500, height);
        Components.Add(Appearing.Grow());
        Children.Add(caption, report);
    }

    public bool IsFree { get; private set; }

    public void MakeFree()
    {
        IsFree = true;
        caption.LetterSize = 52;
        (caption.Rect.X, caption.Rect.Width) = (0, Length.Full - 50);
        report.Node.IsOn = false;
    }
}
