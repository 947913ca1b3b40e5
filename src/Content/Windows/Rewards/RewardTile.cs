namespace Content;

/// <summary>One of several rewards: what it is, and how much of it.</summary>
internal sealed class RewardTile : Piece
{
    public const float Width = 190, Height = 216;

    private readonly BaseAnimation[] coming = [Appearing.Grow(), Appearing.Fade()];
    private readonly Label amount = new("", Lettering.Number.At(44)) { Rect = new Rect(Length.Full - 16, 52) { At = Spot.Bottom, Y = 6 } };

    public RewardTile()
    {
        Rect = new Rect(Width, Height);
        Components.Add([new Panel(Panels.Cream with { Radius = 30, Depth = 9 }), new Group(), .. coming]);
        Children.Add(Picture, amount);
    }

    public Image Picture { get; } = new() { Rect = new Rect(Length.Full - 28, 142) { At = Spot.Top, Y = -12 } };

    public void Initialize(IPicture? picture, string text)
    {
        Picture.Picture = picture;
        amount.Text = text;
    }

    public void Show() => coming.Show();

    public void Hide(Action callback) => coming.Hide(callback: callback);
}
