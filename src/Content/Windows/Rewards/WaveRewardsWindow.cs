namespace Content;

/// <summary>The road of waves, and below it what the present one has earned.</summary>
public static class WaveRewardsWindow
{
    private const float RoadHeight = 250, Distance = 180, MedalSide = 150;

    private static readonly PanelPicture
        claimed = Medal("Claimed", Panels.Green), cleared = Medal("Cleared", Panels.Yellow), ahead = Medal("Ahead", Panels.Locked);

    private static readonly Template<WaveUiItem> wave = new("Rewards/Wave", static () =>
    {
        var back = new Image(ahead) { Rect = new Rect(MedalSide, MedalSide) { Y = 20 } };
        var number = new Label("", Lettering.Title.At(72)) { Rect = new Rect() };
        var tick = new Image(Icons.Check) { Rect = new Rect(96, 96) };
        var chest = new Image(Icons.Chest) { Rect = new Rect(100, 100) };
        var level = new Label("", Lettering.Strong.At(34)) { Rect = new Rect(Distance, 46) { Y = -86 } };
        foreach (var sign in (Node[])[number, tick, chest])
            back.Children.Add(sign);
        var pop = Appearing.Grow();
        return new Node
        {
            Rect = new Rect(Distance, RoadHeight), Children = { new Node("Face") { Rect = new Rect(), Components = { pop }, Children = { back, level } } },
            Components =
            {
                new WaveUiItem
                {
                    levelText = level, waveText = number, waveImage = back, claimedSign = tick, lastWaveSign = chest,
                    claimedSprite = claimed, clearedSprite = cleared, aheadSprite = ahead, scaleAnimation = pop,
                },
            },
        };
    });

    public static readonly Template<LevelRewardWindow> Window = WindowTemplate.Of<LevelRewardWindow>(WindowType.LevelRewardWindow, static () =>
    {
        CustomButton claim = new(), close = new(), outside = new();
        var flights = new FlightArea();
        var road = new Node("Waves") { Rect = new Rect(0, RoadHeight) };
        var prizes = new Row { Gap = Space.Gutter, Rect = new Rect(Length.Full, 390) };
        var hint = new Label("", Lettering.Figure) { Wraps = true, Rect = new Rect(Length.Full - 40, 150) { At = Spot.Bottom } };
        var frame = new WindowFrame("Wave rewards", 1120)
        {
            Children =
            {
                new Panel(Panels.Tray)
                {
                    Rect = new Rect(Length.Full, RoadHeight) { At = Spot.Top, Y = -4 }, Components = { new ClipArea() },
                    Children = { new Panel(Panels.Flat(Colours.Wood)) { Rect = new Rect(Length.Full, 14) { Y = 20 } }, road },
                },
                new Node("Prizes")
                {
                    Rect = new Rect(Length.Full, 440) { At = Spot.Bottom, Y = 180 },
                    Children = { new Rays(Colours.Yellow.Fade(0.35f)) { Rect = new Rect(470, 470) { Y = 30 }, Components = { new Spinning(40) } }, prizes },
                },
                hint,
                new TextButton("Claim", size: 64) { Rect = new Rect(480, 150) { At = Spot.Bottom }, Components = { claim, Shortcut.GoOn } },
            },
        };
        frame.Close!.Components.Add(close);
        var popUp = new PopUp(new LevelRewardWindow
        {
            animateFlyObjectsInfo = RewardTiles.FlyingOver(flights), centeringAnimationInfo = new(0.35f, 0) { ease = Ease.InOutCubic, isNeedIgnoreTimeScale = true },
            waveUiItemPrefab = wave, waveItemsLayoutRect = road, distance = Distance, waveRewardShowerPrefab = RewardTiles.Large, rewardsItemsLayoutRect = prizes,
            claimButton = claim, clearLevelText = hint, closeButtons = { close, outside },
        }, frame) { Children = { flights } };
        popUp.Outside.Node.Components.Add(outside);
        return popUp;
    });

    private static PanelPicture Medal(string name, PanelStyle style) => new($"Waves/{name}", style with { Radius = MedalSide / 2, Depth = 10, Outline = 6 });
}
