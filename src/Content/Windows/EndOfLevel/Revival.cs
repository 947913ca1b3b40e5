namespace Content;

/// <summary>The base has fallen, and may rise again.</summary>
public static class Revival
{
    internal static readonly Portrait Ruin =
        new("Portraits/FallenBase", BaseFigure.Figure.Skins[^1], new Shot(640, 520) { Yaw = 28, Pitch = 24, Zoom = 1.1f });

    public static readonly Template<ReviveWindow> Window = WindowTemplate.Of<ReviveWindow>(WindowType.Revive, static () =>
    {
        var watch = new CustomButton();
        var pay = new CustomButton();
        var refuse = new CustomButton();
        var payKey = new TextButton("", size: 54) { Rect = new Rect(620, 160) { At = Spot.Bottom, Y = 126 }, Components = { pay } };
        payKey.Caption.Rect = new Rect(Length.Full - 170, Length.Full - 20) { X = -44 };
        payKey.Children.Add(new Image(Icons.Gold) { Rect = new Rect(100, 100) { At = Spot.Right, X = -30 } });
        var waves = new Label("", Lettering.Body.At(38)) { Rect = new Rect(Length.Full - 60, 56) { At = Spot.Top, Y = -10 } };
        var progress = new Bar(BarFill.Orange, value: 0) { Rect = new Rect(Length.Full - 70, 36) { At = Spot.Bottom, Y = 16 } };
        var blocker = new Node("Blocker") { Rect = new Rect(), Components = { new Button() } };
        var frame = new WindowFrame("Base destroyed!", 1230, ribbon: Panels.Red, canClose: false)
        {
            Children =
            {
                new Label("Revive it and fight on?", Lettering.Figure) { Rect = new Rect(Length.Full, 70) { At = Spot.Top, Y = -40 } },
                new Medal(Ruin, new Vector2(420, 350), Colours.Red)
                {
                    Rect = new Rect(470, 470) { At = Spot.Top, Y = -124 },
                    Children = { new Flames(new(0.36f, 0.5f, 96), new(0.66f, 0.46f, 116), new(0.5f, 0.72f, 84), new(0.8f, 0.64f, 64)) { Rect = new Rect() } },
                },
                new Panel(Panels.Tray) { Rect = new Rect(Length.Full, 120) { At = Spot.Bottom, Y = 312 }, Children = { waves, progress } },
                new OfferButton(PlexaApp.RewardedRevive, Icons.Heart, "Revive")
                {
                    Rect = new Rect(620, 160) { At = Spot.Bottom, Y = 126 }, Components = { watch },
                },
                payKey,
                new QuietButton("No, thanks") { Rect = new Rect(400, 96) { At = Spot.Bottom, Y = 10 }, Components = { Appearing.Grow(), refuse } },
            },
        };
        var window = new ReviveWindow
        {
            reviveAdButton = watch, reviveForGoldButton = pay, reviveForGoldText = payKey.Caption, closeButton = refuse,
            wavesCompletedText = waves, progressImage = progress.Image, delayToShowNoThanks = 3, touchBlocker = blocker,
        };
        return new PopUp(window, frame) { Behind = { Children = { new Embers() } }, Children = { blocker } };
    });
}
