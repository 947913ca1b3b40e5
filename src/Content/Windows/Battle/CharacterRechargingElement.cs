namespace Content;

/// <summary>A fallen soldier, and how long until he is back.</summary>
internal sealed class CharacterRechargingElement : Piece
{
    public const float Width = 92, Height = 108;

    private readonly Image fill = new(BarFill.Green) { Fill = 0, Rect = new Rect() };
    private readonly BaseAnimation grow = Appearing.Grow();

    public CharacterRechargingElement(IPicture? portrait)
    {
        Rect = new Rect(Width, Height);
        Components.Add(new Panel(Panels.Dark with { Radius = 22 }), grow);
        Children.Add(new Image(portrait) { Rect = new Rect(80, 80) { At = Spot.Top, Y = -4 } });
        Children.Add(new Node("Bar") { Rect = new Rect(72, 14) { At = Spot.Bottom, Y = 10 }, Children = { fill } });
    }

    /// <param name="seconds">of the game</param>
    /// <param name="callback">when the time is up</param>
    public void Show(float seconds, Action<CharacterRechargingElement> callback)
    {
        grow.Show();
        Tweens.Value(fill, 0f, 1f, seconds, static (image, share) => image.Fill = share).SetEase(Ease.Linear).LinkTo(Node).OnDone(() =>
        {
            callback(this);
            Hide();
        });
    }

    /// <summary>Twice is harmless.</summary>
    public void Hide() => grow.Hide(callback: Node.Destroy);
}
