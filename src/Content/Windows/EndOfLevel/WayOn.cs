namespace Content;

/// <summary>
/// The way on from a window at the end of a level, large and green, and beside it what is offered, if anything is.
/// It has the same place in all of them: whoever has seen enough need not look for it.
/// </summary>
internal sealed class WayOn : Piece
{
    /// <summary>Of the key alone, and beside an offer.</summary>
    public const float Width = 848, Height = 160, Bottom = 150;

    private const float WidthBesideOffer = 460, Seconds = 0.5f;

    /// <param name="placement">Of the advertisement that pays for the offer.</param>
    public WayOn(string placement, IPicture gain, string caption = "Continue")
    {
        GoOn = new(caption, size: 60) { Rect = new Rect(Width, Height), Components = { new Popping(Seconds), Shortcut.GoOn, Shortcut.Back } };
        Offer = new OfferButton(placement, gain, height: 124) { Rect = new Rect(360, 124), Components = { new Popping(Seconds) } };
        Rect = new Rect(Length.Full, Height) { At = Spot.Bottom, Y = Bottom };
        Components.Add(new Row { Gap = 28 });
        Children.Add(Offer, GoOn);
        Offer.Node.IsOn = GoOn.Node.IsOn = false;
    }

    public OfferButton Offer { get; }

    public TextButton GoOn { get; }

    public void Show(bool hasOffer)
    {
        GoOn.Rect.Width = hasOffer ? WidthBesideOffer : Width;
        GoOn.Node.IsOn = true;
        Offer.Node.IsOn = hasOffer;
    }

    public void Hide() => GoOn.Node.IsOn = Offer.Node.IsOn = false;
}
