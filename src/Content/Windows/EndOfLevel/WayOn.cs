namespace Content;

/// <summary>The way on from a window at the end of a level, large and green, and beside it what is offered, if anything is.</summary>
internal sealed class WayOn : Piece
{
    private const float Seconds = 0.5f;

    /// <param name="placement">Of the advertisement that pays for the offer.</param>
    public WayOn(string placement, IPicture gain)
    {
        Offer = new OfferButton(placement, gain, height: 124) { Rect = new Rect(360, 124), Components = { new Popping(Seconds) } };
        Rect = new Rect(Length.Full, 160) { At = Spot.Bottom };
        Components.Add(new Row { Gap = 28 });
        Children.Add(Offer, GoOn);
        Offer.Node.IsOn = GoOn.Node.IsOn = false;
    }

    public OfferButton Offer { get; }

    public TextButton GoOn { get; } = new("Continue", size: 60) { Rect = new Rect(460, 160), Components = { new Popping(Seconds), Shortcut.GoOn } };

    public void Show(bool hasOffer)
    {
        GoOn.Node.IsOn = true;
        Offer.Node.IsOn = hasOffer;
    }

    public void Hide() => GoOn.Node.IsOn = Offer.Node.IsOn = false;
}
