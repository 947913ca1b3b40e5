namespace Content;

/// <summary>What an advertisement or a ticket pays for: on the left what the player gets, on the right what he gives for it.</summary>
public sealed class OfferButton : PushButton
{
    private const float Side = 100, Edge = 30;

    /// <param name="placement">Of the advertisement.</param>
    public OfferButton(string placement, IPicture gain, string caption = "") : base(Panels.Purple with { Radius = 44, Depth = 16 })
    {
        Rect = new Rect(600, 160);
        Caption = new Label(caption, Lettering.Key.At(60)) { Rect = new Rect(Length.Full - (Side + Edge) * 2, Length.Full - 20) };
        Children.Add(new Image(gain) { Rect = new Rect(Side, Side) { At = Spot.Left, X = Edge } });
        Children.Add(Caption);
        Children.Add(new AdvertisementIcon(placement, 84) { Rect = new Rect(84, 84) { At = Spot.Right, X = -Edge } });
    }

    public Label Caption { get; }
}
