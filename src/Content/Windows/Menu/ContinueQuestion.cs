namespace Content;

/// <summary>Somebody has closed the game in the midst of a level.</summary>
public static class ContinueQuestion
{
    public static readonly Template<DoUWantContinueWindow> Window = WindowTemplate.Of<DoUWantContinueWindow>(WindowType.UWantContinue, static () =>
    {
        CustomButton goOn = new(), giveUp = new();
        var frame = new WindowFrame("Welcome back!", 800, canClose: false)
        {
            Children =
            {
                new Rays(Colours.Gold.Fade(0.5f)) { Rect = new Rect(420, 420) { At = Spot.Top, Y = 20 }, Components = { new Spinning() } },
                new Image(Icons.Battle) { Rect = new Rect(230, 230) { At = Spot.Top, Y = -75 }, Components = { new Popping(0.15f) } },
                new Label("Your battle is waiting. Go on where you left it?", Lettering.Body.At(42))
                {
                    Wraps = true, Rect = new Rect(Length.Full - 40, 130) { At = Spot.Bottom, Y = 150 },
                },
                new Row
                {
                    Gap = Space.Gutter, Rect = new Rect(Length.Full, 130) { At = Spot.Bottom },
                    Children =
                    {
                        new TextButton("Give up", Panels.Red, size: 46) { Rect = new Rect(330, 126), Components = { giveUp } },
                        new TextButton("Continue", size: 54) { Rect = new Rect(450, 126), Components = { goOn, Shortcut.GoOn } },
                    },
                },
            },
        };
        return new PopUp(new DoUWantContinueWindow { okButton = goOn, declineButton = giveUp }, frame);
    });
}
