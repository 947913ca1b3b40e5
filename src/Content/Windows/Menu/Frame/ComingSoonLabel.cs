namespace Content;

/// <summary>Pops up over what is not open yet, rises, and goes.</summary>
public sealed class ComingSoonLabel : Piece
{
    private const float Seconds = 1.3f, FadeSeconds = 0.2f;

    public ComingSoonLabel(string text)
    {
        Rect = new Rect(Length.Full - 12, 92) { At = Spot.Bottom, Y = 46 };
        Components.Add(new Panel(Panels.Cream with { Radius = 26, Depth = 7 }), new Group(), new Popping(seconds: 0.3f));
        Children.Add(new Label(text, Lettering.Strong.At(30)) { Wraps = true, Rect = new Rect(Length.Full - 28, Length.Full - 16) });
    }

    protected override void Start()
    {
        Rect.MoveTo(Rect.AnchoredPosition + new Vector2(0, 30), Seconds).SetEase(Ease.OutCubic).SetClock(TweenClock.Real).LinkTo(Node);
        Node.Need<Group>().FadeTo(0, FadeSeconds).SetDelay(Seconds - FadeSeconds).SetClock(TweenClock.Real).LinkTo(Node)
            .OnDone(Node, static node => node.Destroy());
    }
}
