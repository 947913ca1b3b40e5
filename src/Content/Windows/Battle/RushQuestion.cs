namespace Content;

/// <summary>Offers a rush while the battle stands still, then counts it down over the running one.</summary>
public static class RushQuestion
{
    public static readonly Template<RushModeWindow> Window = WindowTemplate.Of<RushModeWindow>(WindowType.RushMode, static () =>
    {
        var start = new CustomButton();
        var ring = new Image(RingFill.Progress);
        var timer = Appearing.Grow();
        var frame = new WindowFrame("Rush!", 760, canClose: false)
        {
            Children =
            {
                new Image(Icons.Bolt) { Rect = new Rect(230, 230) { At = Spot.Top, Y = -40 } },
                new Label("Faster, stronger, unharmed", Lettering.Figure) { Rect = new Rect(Length.Full - 40, 80) { Y = -60 } },
                new TextButton("Go!", size: 60) { Rect = new Rect(460, 150) { At = Spot.Bottom, Y = 20 }, Components = { start } },
            },
        };
        var offer = new PopUp(frame);
        return new Node
        {
            Rect = new Rect(),
            Components =
            {
                new RushModeWindow
                {
                    showHideStartRushModeAnimations = [.. offer.Animations], okButton = start,
                    showHideRushModeTimerAnimation = timer, rushModeTimerImage = ring,
                },
            },
            Children =
            {
                offer,
                new Node("Timer")
                {
                    Rect = new Rect(190, 190) { At = Spot.BottomLeft, X = 52, Y = 70 }, Components = { timer },
                    Children = { ring, new Image(Icons.Bolt) { Rect = new Rect(96, 96) } },
                },
            },
        };
    });
}
