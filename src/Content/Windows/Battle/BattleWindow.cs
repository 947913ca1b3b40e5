namespace Content;

/// <summary>What lies over the battlefield: waves, marks, and the keys at the player's thumbs.</summary>
public static class BattleWindow
{
    public static readonly Template<GameWindow> Window = WindowTemplate.Of<GameWindow>(WindowType.Game, static () =>
    {
        var fade = Appearing.Fade(seconds: 0.3f);
        var hand = Appearing.Grow();
        var slide = Appearing.Slide(new Vector2(200, 0));
        slide.setInBegin = false; // it is there from the beginning
        var settings = new IconButton(Icons.Pause, size: 104)
        {
            Rect = new Rect(104, 104) { At = Spot.TopRight, X = -36, Y = -24 }, Components = { slide, Shortcut.Pause },
        };
        var startPlace = BattleKeys.StartWavePlace();
        var rushPlace = BattleKeys.RushPlace(out var rush);
        var window = new GameWindow
        {
            animations = { fade }, isNeedDisableTouchOnShow = false, // the squad is steered already
            settingsButton = settings.Button, settingsButtonAnimation = slide,
            forceSpawnWaveButtonPrefab = BattleKeys.StartWave, forceSpawnWaveButtonRoot = startPlace, tutorialHandScaleAnimation = hand,
            startRushModeButton = rush,
        };
        var edges = new Node("Edges")
        {
            Rect = new Rect(), Components = { new SafeArea() },
            Children =
            {
                new TopOfScreen { Children = { WaveRow.Build(), BaseBar.Build(), HintPanels.Lesson(), HintPanels.Gates() } },
                settings, rushPlace, startPlace, BattleKeys.StartWaveHand(hand), FallenSoldiers.Build(),
            },
        };
        foreach (var key in HelpKeys.Build())
            edges.Children.Add(key);
        var screen = new Node { Rect = Rect.OverScreen(), Components = { new Group(), fade, window } };
        foreach (var piece in (IEnumerable<Node>)[.. AlertMarks.Build(), edges, Announcer()])
            screen.Children.Add(piece);
        return screen;
    });

    private static Node Announcer()
    {
        var sign = new Image { Rect = new Rect(0, 0) { At = Spot.Top, Own = Spot.Centre, Y = -440 } };
        var unroll = new Unrolling
        {
            setInBegin = true, showUiAnimationInfo = new(0.3f, 0) { curve = Springs.Overshoot }, hideUiAnimationInfo = new(0.2f, 1.2f) { ease = Ease.InCubic },
        };
        var announcer = new WaveStateAnnouncer { showHideNewAnnouncersAnimation = unroll, newAnnouncersImage = sign, bossWaveNewSprite = WaveSign.Boss };
        for (var wave = 0; wave < WaveSign.Waves.Length; wave++)
            announcer.waveNewSpriteByNumber[wave + 1] = WaveSign.Waves[wave];
        sign.Components.Add(unroll);
        return new Node("Announcer") { Rect = new Rect(), Components = { announcer }, Children = { sign } };
    }
}
