namespace Gallery;

internal static partial class Trials
{
    /// <summary>The first is pressed by a finger of its own. Each press on the last gives or takes a ticket.</summary>
    private static (Node, Action) Buttons()
    {
        const int finger = 9;
        const float pressSeconds = 0.15f;
        var plain = new TextButton("Plain") { Components = { new CustomButton() } };
        var locked = new CustomButton();
        var pulsing = new TextButton("Pulses", Panels.Yellow);
        var paid = new TextButton("Free", Panels.Purple);
        pulsing.Components.Add(new LoopScaleButtonAnimation
        {
            animationInfo = new(0.9f, 0.4f) { curve = Curve.Through((0, 1), (0.5f, 1.06f), (1, 1)), isNeedIgnoreTimeScale = true },
        });
        paid.Children.Add(new AdvertisementIcon(PlexaApp.RewardedRevive) { Rect = new Rect(72, 72) { At = Spot.TopRight, Own = Spot.Centre } });
        paid.Button.Action = static () => CurrencyManager.SetCurrency(
            CurrencyType.RewardTicket, 1 - SaveManager.GetCurrency(CurrencyType.RewardTicket), AddingType.Prefs);
        var column = new Column
        {
            Gap = 50, Rect = new Rect(420, Length.Fit), Children = { plain, new TextButton("Locked") { Components = { locked } }, pulsing, paid },
        };
        return (column, () =>
        {
            locked.Lock();
            paid.Button.Click();
            var place = new Vector2(plain.Node.Position.X, plain.Node.Position.Y);
            App.Post(() => Touches.Press(finger, place));
            Tweens.Delay(pressSeconds, () => App.Post(() => Touches.Release(finger, place)));
        });
    }

    private static (Node, Action) Typewriter()
    {
        var typewriter = new TypewriterTextEffect
        {
            durationBetweenLetters = 0.03f, durationBetweenSentences = 0.3f, shouldUseCustomDurationBetweenEndOfSentence = true,
        };
        var label = new Label("", Lettering.Body.At(50)) { Wraps = true, Rect = new Rect(Length.Full - 100, Length.Full - 60), Components = { typewriter } };
        return (new Panel(Panels.Cream) { Rect = new Rect(900, 300), Children = { label } }, () => typewriter.StartTyping(
            "Well done! Stand on the <color=#3E9E22>green spot</color> and build a <color=orange>watchtower</color>.", shouldUseInvisibleText: true));
    }

    private static (Node, Action) Hint()
    {
        var hint = new Lesson();
        return (hint, hint.Tell);
    }

    private static (Node, Action) FallenSquad()
    {
        var countdown = new RespawnTimerUiController();
        return (countdown, () => countdown.StartRespawnTime(5));
    }

    private sealed class Lesson : HintPanel
    {
        public void Tell() => Show(PlexaController.GetLocalizedString("firstlevel_upgradetower"));
    }

    private static (Node, Action) Title()
    {
        var first = new Label("", Lettering.Headline) { Rect = new Rect(Length.Full, 120) };
        var second = new Label("", Lettering.Title) { Rect = new Rect(Length.Full, 90) };
        var separator = new LocalizationTextSeparator { key = "First line\\nand all\\nthe others", texts = { first, second } };
        return (new Column { Rect = new Rect(900, 240), Components = { separator }, Children = { first, second } }, static () => { });
    }

    private static (Node, Action) Praise()
    {
        var banner = new Image { Rect = new Rect(420, 420) };
        var pop = Appearing.Pop();
        banner.Components.Add(pop);
        var praise = new Announcer.AnnouncerInfo { image = banner, showHideAnimations = { pop }, announcerSprites = { Icons.Star, Icons.Trophy, Icons.Heart } };
        var announcer = new Announcer { announcers = { praise } };
        return (new Node("Praise") { Rect = new Rect(), Components = { announcer }, Children = { banner } }, announcer.Show);
    }

    private static (Node, Action) Loops()
    {
        var wave = Curve.Through((0, 0), (0.5f, 1), (1, 0));
        var flare = new Glow(Colours.White) { Rect = new Rect(160, 160) };
        var grid = new Grid(2) { Gap = 60, CellWidth = 300, CellHeight = 300, Rect = new Rect(900, 1200) };
        foreach (var loop in new BaseLoopAnimation[]
        {
            new LoopScaleButtonAnimation { animationInfo = new(0.9f, 0) { curve = Curve.Through((0, 1), (0.5f, 1.15f), (1, 1)) } },
            new LoopFadeAnimation { animationInfo = new(0.9f, 0) { curve = Curve.Through((0, 1), (0.5f, 0.2f), (1, 1)) } },
            new LoopLocalMoveUiAnimation { offset = new(0, 40), animationInfo = new(0.9f, 0) { curve = wave } },
            new LoopRotationUIAnimation { speed = 90, animationInfo = new(1, 0) },
            new WhiteningUiAnimation { animationInfo = new(0.9f, 0) { curve = wave } },
            new FlareUiAnimation
            {
                flareRectTransform = flare.Rect, minMaxPositionX = new(-150, 150), minMaxPositionY = new(-150, 150), animationInfo = new(0.7f, 0.5f),
            },
        })
        {
            var image = new Image(Icons.Star) { Rect = new Rect(260, 260) };
            if (loop is WhiteningUiAnimation whitening)
                whitening.whiteningImage = image;
            if (loop is FlareUiAnimation)
                image.Children.Add(flare);
            image.Components.Add(loop);
            grid.Children.Add(new Node("Cell") { Rect = new Rect(), Children = { image } });
        }
        return (grid, static () => { });
    }

    /// <summary>Each press changes what is saved, and shows it.</summary>
    private static (Node, Action) Choices()
    {
        var on = new Image(Icons.Vibration) { Rect = new Rect(110, 110) };
        var off = new Image(Icons.Vibration) { Rect = new Rect(110, 110), Colour = Colours.Ink };
        var vibration = new PushButton(Panels.Blue)
        {
            Rect = new Rect(180, 180), Children = { on, off },
            Components = { new HapticSettingsButton(), new ChangeImageButtonComponent { firstImage = on, secondImage = off } },
        };
        var toggle = new Toggle("Saved") { Components = { new PrefsToggle { prefsKey = "gallery_choice" } } };
        var column = new Column { Gap = 60, Rect = new Rect(180, Length.Fit), Components = { new HapticsManager() }, Children = { vibration, toggle } };
        return (column, () =>
        {
            vibration.Button.Click();
            toggle.IsSet = !toggle.IsSet;
        });
    }

    private static (Node, Action) Comings()
    {
        BaseAnimation[] ways =
        [
            Appearing.Pop(), Appearing.Slide(new Vector2(0, 160)),
            new FadeAnimation { setInBegin = true, showUiAnimationInfo = new(0.4f, 0) },
            new ColorAnimation { color = Colours.Ink, showUiAnimationInfo = new(0.4f, 0) },
        ];
        var grid = new Grid(2) { Gap = 60, CellWidth = 300, CellHeight = 300, Rect = new Rect(900, 900) };
        foreach (var way in ways)
            grid.Children.Add(new Node("Cell") { Rect = new Rect(), Children = { new Image(Icons.Star) { Rect = new Rect(260, 260), Components = { way } } } });
        return (grid, () =>
        {
            ways.Hide(isImmediately: true);
            ways.Show();
        });
    }
}
