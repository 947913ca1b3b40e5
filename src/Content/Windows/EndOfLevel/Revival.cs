namespace Content;

/// <summary>The base has fallen, and may rise again.</summary>
public static class Revival
{
    private static readonly Portrait ruin =
        new("Portraits/FallenBase", BaseFigure.Figure.Skins[^1], new Shot(640, 520) { Yaw = 28, Pitch = 24, Zoom = 1.1f });

    public static readonly Template<ReviveWindow> Window = WindowTemplate.Of<ReviveWindow>(WindowType.Revive, static () =>
    {
        var (watch, pay, refuse) = (new CustomButton(), new CustomButton(), new CustomButton());
        var payKey = new TextButton("", Panels.Green, size: 50)
        {
            Rect = new Rect(640, 150) { At = Spot.Bottom, Y = 132 }, Components = { pay },
            Children = { new Image(Icons.Gold) { Rect = new Rect(84, 84) { At = Spot.Left, X = 30 } } },
        };
        var waves = new Label("", Lettering.Body.At(38)) { Rect = new Rect(Length.Full - 60, Length.Full) };
        var blocker = new Node("Blocker") { Rect = new Rect(), Components = { new Button() } };
        var frame = new WindowFrame("Base destroyed!", 1230, ribbon: Panels.Red, canClose: false)
        {
            Children =
            {
                new Label("Revive it and fight on?", Lettering.Figure) { Rect = new Rect(Length.Full, 70) { At = Spot.Top, Y = -44 } },
                new Image(RingFill.Countdown)
                {
                    Rect = new Rect(440, 440) { At = Spot.Top, Y = -130 }, Children = { new Image(ruin) { Rect = new Rect(350, 320) { Y = 6 } } },
                },
                new Panel(Panels.Tray) { Rect = new Rect(Length.Full, 104) { At = Spot.Bottom, Y = 318 }, Children = { waves } },
                new TextButton("Revive", Panels.Purple, size: 54)
                {
                    Rect = new Rect(480, 150) { At = Spot.Bottom, Y = 132 }, Components = { watch },
                    Children = { new AdvertisementIcon(PlexaApp.RewardedRevive) { Rect = new Rect(72, 72) { At = Spot.Left, X = 34 } } },
                },
                payKey,
                new QuietButton("No, thanks") { Rect = new Rect(400, 96) { At = Spot.Bottom, Y = 10 }, Components = { Appearing.Grow(), refuse } },
            },
        };
        var window = new ReviveWindow
        {
            reviveAdButton = watch, reviveForGoldButton = pay, reviveForGoldText = payKey.Caption, closeButton = refuse,
            wavesCompletedText = waves, delayToShowNoThanks = 3, touchBlocker = blocker,
        };
        return new PopUp(window, frame) { Children = { blocker } };
    });
}
