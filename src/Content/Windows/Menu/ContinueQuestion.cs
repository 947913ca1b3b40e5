namespace Content;

/// <summary>Somebody has closed the game in the midst of a level.</summary>
public static class ContinueQuestion
{
    public static readonly Template<DoUWantContinueWindow> Window = WindowTemplate.Of<DoUWantContinueWindow>(WindowType.UWantContinue, static () =>
    {
        CustomButton goOn = new(), giveUp = new();
        CurrencyBar money = new(Icons.Money, "") { Rect = new Rect(200, 72) }, gold = new(Icons.Gold, "") { Rect = new Rect(200, 72) };
        var loss = new Row
        {
            Gap = 34, Align = Spot.Centre, Rect = new Rect(Length.Full, 80),
            Children = { new Label("Giving up loses", Lettering.Body.At(36)) { Rect = new Rect(320, 80) }, money, gold },
        };
        var frame = new WindowFrame("Welcome back!", 860, canClose: false)
        {
            Children =
            {
                new Rays(Colours.Gold.Fade(0.5f)) { Rect = new Rect(420, 420) { At = Spot.Top, Y = 20 }, Components = { new Spinning() } },
                new Image(Icons.Battle) { Rect = new Rect(230, 230) { At = Spot.Top, Y = -75 }, Components = { new Popping(0.15f) } },
                new Column
                {
                    Gap = 16, Align = Spot.Centre, Rect = new Rect(Length.Full, 250) { At = Spot.Bottom, Y = 150 },
                    Children =
                    {
                        new Label("Your battle is waiting. Go on where you left it?", Lettering.Body.At(42)) { Wraps = true, Rect = new Rect(Length.Full - 40, 130) },
                        loss,
                    },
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
        return new PopUp(new DoUWantContinueWindow
        {
            okButton = goOn, declineButton = giveUp, loss = loss, lostMoney = money.Amount, lostGold = gold.Amount,
        }, frame);
    });
}
