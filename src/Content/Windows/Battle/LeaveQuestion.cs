namespace Content;

/// <summary>Asks before the player gives up what the running wave brought.</summary>
public static class LeaveQuestion
{
    public static readonly Template<DoYouWantLeaveWindow> Window = WindowTemplate.Of<DoYouWantLeaveWindow>(WindowType.UWantLeaveAndLoseWindow, static () =>
    {
        var (leave, stay, close) = (new CustomButton(), new CustomButton(), new CustomButton());
        var (money, gold) = (new CurrencyBar(Icons.Money, "") { Rect = new Rect(320, 92) }, new CurrencyBar(Icons.Gold, "") { Rect = new Rect(320, 92) });
        var frame = new WindowFrame("Leave the battle?", 740, ribbon: Panels.Red)
        {
            Children =
            {
                new Label("You lose what this wave brought:", Lettering.Figure)
                {
                    Wraps = true, Rect = new Rect(Length.Full - 40, 130) { At = Spot.Top, Y = -40 },
                },
                new Row { Gap = 40, Rect = new Rect(Length.Full, 92) { Y = 34 }, Children = { money, gold } },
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
            moneyText = money.Amount, goldText = gold.Amount, leaveButton = leave, stayButton = stay, closeButtons = { close },
        }, frame);
    });
}
