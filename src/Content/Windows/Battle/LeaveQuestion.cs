namespace Content;

/// <summary>Asks before the player gives his battle up.</summary>
public static class LeaveQuestion
{
    public static readonly Template<DoYouWantLeaveWindow> Window = WindowTemplate.Of<DoYouWantLeaveWindow>(WindowType.UWantLeaveAndLoseWindow, static () =>
    {
        var leave = new CustomButton();
        var stay = new CustomButton();
        var close = new CustomButton();
        var money = new CurrencyBar(Icons.Money, "") { Rect = new Rect(320, 92) };
        var gold = new CurrencyBar(Icons.Gold, "") { Rect = new Rect(320, 92) };
        var loss = new Node("Loss")
        {
            Rect = new Rect(Length.Full, 180),
            Children =
            {
                new Label("You lose what this wave brought:", Lettering.Body) { Rect = new Rect(Length.Full - 20, 60) { At = Spot.Top } },
                new Row { Gap = 40, Rect = new Rect(Length.Full, 92) { At = Spot.Bottom }, Children = { money, gold } },
            },
        };
        var frame = new WindowFrame("Leave the battle?", 860, ribbon: Panels.Red)
        {
            Children =
            {
                new Column
                {
                    Gap = 30, Rect = new Rect(Length.Full - 40, Length.Full - 190) { At = Spot.Top },
                    Children =
                    {
                        new Label("Next time it starts again from its first wave.", Lettering.Figure) { Wraps = true, Rect = new Rect(Length.Full, 150) },
                        loss,
                    },
                },
                new Row
                {
                    Gap = 32, Rect = new Rect(Length.Full, 150) { At = Spot.Bottom, Y = 24 },
                    Children =
                    {
                        new TextButton("Leave", Panels.Red, size: 52) { Rect = new Rect(Length.Full, 150), Components = { leave } },
                        new TextButton("Stay", size: 52) { Rect = new Rect(Length.Full, 150), Components = { stay, Shortcut.GoOn } },
                    },
                },
            },
        };
        frame.Close!.Components.Add(close);
        return new PopUp(new DoYouWantLeaveWindow
        {
            moneyText = money.Amount, goldText = gold.Amount, loss = loss, leaveButton = leave, stayButton = stay, closeButtons = { close },
        }, frame);
    });
}
