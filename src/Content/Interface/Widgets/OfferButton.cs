namespace Content;

/// <summary>What an advertisement or a ticket pays for: on the left what the player gets, on the right what he gives for it.</summary>
public sealed class OfferButton : PaidButton
{
    /// <param name="placement">Of the advertisement.</param>
    /// <param name="height">All on it grows with that.</param>
    public OfferButton(string placement, IPicture gain, string caption = "", float height = 160) : base(Panels.Purple with { Radius = 44, Depth = height / 10 })
    {
        var (side, film, edge) = (height * 0.62f, height * 0.52f, height * 0.18f);
        Rect = new Rect(600, height);
        Caption = new Label(caption, Lettering.Key.At(height * 0.375f)) { Rect = new Rect(Length.Full - (side + edge) * 2, Length.Full - 20) };
        Children.Add(
            new Image(gain) { Rect = new Rect(side, side) { At = Spot.Left, X = edge } },
            Caption, new AdvertisementIcon(placement, film) { Rect = new Rect(film, film) { At = Spot.Right, X = -edge } });
    }

    public Label Caption { get; }
}
