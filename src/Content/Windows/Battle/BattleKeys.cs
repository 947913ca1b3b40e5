namespace Content;

/// <summary>The two large keys at the player's thumbs: the next wave on the right, a rush on the left.</summary>
internal static class BattleKeys
{
    private const float Height = 216, Width = 272;

    private static readonly PanelStyle start = Panels.Green with { Radius = 46, Depth = 18 }, rush = Panels.Purple with { Radius = 46, Depth = 18 };
    private static readonly Curve pulse = Curve.Through((0, 1), (0.5f, 1.05f), (1, 1));

    public static readonly Template<CustomButton> StartWave = WindowTemplate.Of<CustomButton>("StartWaveButton", static () =>
    {
        var pop = Appearing.Grow();
        return new PushButton(start)
        {
            Rect = new Rect(),
            Components =
            {
                pop, new Heard(pop) { Coming = ButtonSounds.Notice }, new CustomButton(), Shortcut.GoOn,
                new HapticButton { hapticType = HapticType.MediumImpact },
                new LoopScaleButtonAnimation { beginOnStart = false, animationInfo = new(1.1f, 0) { curve = pulse, isNeedIgnoreTimeScale = true } },
            },
            Children =
            {
                new Image(Icons.Battle) { Rect = new Rect(116, 116) { At = Spot.Top, Y = -14 } },
                new Label("Start wave", Lettering.Key.At(38)) { Rect = new Rect(Length.Full - 24, 58) { At = Spot.Bottom, Y = 10 } },
            },
        };
    });

    public static Node StartWavePlace() => new("StartWave") { Rect = new Rect(Width, Height) { At = Spot.BottomRight, X = -Space.Margin, Y = 56 } };

    /// <summary>Taps the key from the side, so that its words stay in sight.</summary>
    public static Node StartWaveHand(BaseAnimation pop)
    {
        var hand = new TapHand { Components = { pop } };
        hand.Components.Add(new Unhurried(hand));
        hand.Rect.At = Spot.BottomRight;
        hand.Rect.X = 40 - Width - Space.Margin;
        hand.Rect.Y = 56 + Height / 2;
        hand.Node.LocalAngles = new Vector3(0, 0, -75);
        return hand;
    }

    public static Node RushPlace(out StartRushModeButton button)
    {
        var seconds = new Label("", Lettering.Key.At(38)) { Rect = new Rect(90, 52) { At = Spot.TopRight, X = -14, Y = -44 } };
        var countdown = Countdown();
        button = new StartRushModeButton { rushTime = seconds, timer = countdown };
        var pop = Appearing.Grow();
        var key = new PushButton(rush)
        {
            Name = "Rush", Rect = new Rect(), Components = { pop, new Heard(pop) { Coming = ButtonSounds.Notice }, button },
            Children =
            {
                new Image(Icons.Bolt) { Rect = new Rect(112, 112) { At = Spot.TopLeft, X = 14, Y = -16 } }, seconds,
                new Label("Rush", Lettering.Key.At(42)) { Rect = new Rect(Length.Full - 24, 58) { At = Spot.Bottom, Y = 10 } },
                new AdvertisementIcon(button.RewardOfferName, 76) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = 26, Y = 26 } },
            },
        };
        return new Node("RushPlace")
        {
            Rect = new Rect(216, Height) { At = Spot.BottomLeft, X = Space.Margin, Y = 56 }, Children = { countdown.Node, key },
        };
    }

    /// <summary>In the button's place as long as the rush runs.</summary>
    private static UiTimer Countdown()
    {
        var time = new Label("", Lettering.Number.At(42)) { Rect = new Rect(120, 60) };
        var ring = new Image(RingFill.Progress);
        var pop = Appearing.Grow();
        var timer = new UiTimer { timeText = time, timerFill = ring, animations = { pop } };
        var sounds = new Heard(pop) { Coming = MomentSounds.RushBegins, Going = MomentSounds.RushEnds };
        _ = new Node("RushCountdown") { Rect = new Rect(190, 190), Components = { pop, timer, sounds }, Children = { ring, time } };
        return timer;
    }
}
