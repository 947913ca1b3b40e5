namespace Content;

/// <summary>Play, the level's number, and the ways to everything else that is open.</summary>
public static class GamePart
{
    private static readonly PanelPicture
        weak = new("Signs/Weak", Panels.Red with { Radius = 30, Depth = 6, Shadow = 0 }), strong = new("Signs/Strong", Panels.Green with { Radius = 30, Depth = 6, Shadow = 0 });

    public static readonly Template<GameMenuWindow> Window = WindowTemplate.Of<GameMenuWindow>(WindowType.GameMenu, static () =>
    {
        var (title, left, right, play) = (Appearing.Slide(new Vector2(0, 320), 0.05f), Appearing.Slide(new Vector2(-260, 0), 0.1f), Appearing.Slide(new Vector2(260, 0), 0.1f), Appearing.Pop(0.12f));
        CustomButton start = new(), tasks = new(), modes = new(), idle = new(), rewards = new(), preview = new(), power = new();
        Label levelBesidePower = Level(), level = Level(), recommended = new("", Lettering.Number.At(34)) { Rect = new Rect(Length.Full - 120, Length.Full) { X = -30 } };
        var sign = new Label("", Lettering.Number.At(40)) { Rect = new Rect(60, 60) };
        var signBack = new Image(strong) { Rect = new Rect(60, 60) { At = Spot.Right, X = -12 }, Children = { sign } };
        var powerPanel = new Node("Power")
        {
            Rect = new Rect(),
            Children =
            {
                levelBesidePower,
                new PushButton(Panels.Dark with { Radius = 40 }) { Rect = new Rect(560, 84) { At = Spot.Bottom }, Components = { power }, Children = { recommended, signBack } },
            },
        };
        var alone = new Node("Level") { Rect = new Rect(), Children = { level } };
        var rewardsKey = Side(rewards, Icons.Trophy, "Rewards");
        return new GameMenuWindow
        {
            playButton = start, tasksButton = tasks, modesButton = modes, idleRewardButton = idle, waveRewardsButton = rewards, previewModeButton = preview,
            combatPowerInfoButtons = { power }, combatPowerInfoPopUpPrefab = CombatPower.Window, cpAlertSprite = weak, cpInfoSprite = strong,
            combatPowerPanel = powerPanel, singleLevelPanel = alone, cplevelText = levelBesidePower, singleLevelText = level,
            combatPowerText = recommended, cpInfoText = sign, combatPowerInfoImage = signBack, waveRewardButtonAlertRect = rewardsKey.Rect,
            animations = { title, left, right, play },
            Rect = new Rect(),
            Children =
            {
                new Node("Title") { Rect = new Rect(640, 210) { At = Spot.Top, Y = -262 }, Components = { title }, Children = { powerPanel, alone } },
                new Column
                {
                    Gap = Space.Gutter, Align = Spot.Top, Rect = new Rect(SideWidth, 700) { At = Spot.TopLeft, X = Space.Margin, Y = -282 }, Components = { left },
                    Children = { Side(tasks, Icons.Tasks, "Tasks"), Side(modes, Icons.Flag, "Modes") },
                },
                new Column
                {
                    Gap = Space.Gutter, Align = Spot.Top, Rect = new Rect(SideWidth, 700) { At = Spot.TopRight, X = -Space.Margin, Y = -282 }, Components = { right },
                    Children = { Side(idle, Icons.Chest, "Earnings"), rewardsKey, Side(preview, Icons.Map, "Levels") },
                },
                new TextButton("Play", size: 96)
                {
                    Rect = new Rect(560, 180) { At = Spot.Bottom, Y = 245 },
                    Components = { start, play, Pulse() },
                },
            },
        };
    });

    private const float SideWidth = 164;

    private static Label Level() => new("", Lettering.Headline) { Rect = new Rect(Length.Full, 116) { At = Spot.Top } };

    private static PushButton Side(CustomButton button, IPicture icon, string name) => new(Panels.Cream)
    {
        Rect = new Rect(SideWidth, 172), Components = { button },
        Children =
        {
            new Image(icon) { Rect = new Rect(96, 96) { At = Spot.Top, Y = -12 } },
            new Label(name, Lettering.Number.At(30)) { Rect = new Rect(Length.Full - 16, 46) { At = Spot.Bottom, Y = 8 } },
        },
    };

    /// <summary>The one thing here that asks to be pressed.</summary>
    private static LoopScaleButtonAnimation Pulse() => new()
    {
        animationInfo = new(1.1f, 0) { curve = Curve.Through((0, 1), (0.5f, 1.045f), (1, 1)), isNeedIgnoreTimeScale = true },
    };
}
