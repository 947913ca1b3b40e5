namespace Content;

/// <summary>A small button that an advertisement pays for. After that it rests, and counts the time until the next one.</summary>
public sealed class RestingOffer : PushButton
{
    /// <param name="placement">Of the advertisement.</param>
    public RestingOffer(string placement, IPicture gain) : base(Panels.Purple with { Radius = 30, Depth = 10 })
    {
        var time = new Label("", Lettering.Number.At(32)) { Rect = new Rect(Length.Full, Length.Full) };
        var resting = new Row
        {
            Gap = 12, Rect = new Rect(Length.Full - 36, Length.Full),
            Children = { new TickingClock(54), time },
        };
        var free = new Row
        {
            Gap = 8, Rect = new Rect(Length.Full - 28, Length.Full),
            Children = { new Image(gain) { Rect = new Rect(66, 66) }, Amount, new AdvertisementIcon(placement, 58) },
        };
        Rect = new Rect(310, 100);
        Offer = new AdsButton { text = time, lockedTextsParent = resting, freeTextParent = free };
        Components.Add(Offer);
        Children.Add(resting);
        Children.Add(free);
        Offer.EnableLockedText(false);
    }

    public AdsButton Offer { get; }

    /// <summary>What the player gets: "+150".</summary>
    public Label Amount { get; } = new("", Lettering.Number.At(38)) { Rect = new Rect(Length.Full, Length.Full) };
}
