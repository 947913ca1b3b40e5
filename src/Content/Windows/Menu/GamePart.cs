namespace Content;

/// <summary>Play, the level's number, and the ways to everything else that is open.</summary>
public static class GamePart
{
    private const float SideWidth = 164, SideTop = -272;

    private static readonly PanelPicture weak = Sign("Weak", Panels.Red), strong = Sign("Strong", Panels.Green);

    public static readonly Template<GameMenuWindow> Window = WindowTemplate.Of<GameMenuWindow>(WindowType.GameMenu, static () =>
    {
        CustomButton play = new(), tasks = new(), modes = new(), idle = new(), rewards = new(), preview = new(), power = new();
        var title = Appearing.Slide(new Vector2(0, 320), 0.05f);
        var pop = Appearing.Pop(0.12f);
        var (left, right) = (Appearing.Slide(new Vector2(-260, 0), 0.1f), Appearing.Slide(new Vector2(260, 0), 0.1f));
        var fade = Appearing.Fade();
        var (level, levelAlone) = (Level(), Level());
        var recommended = new Label("", Lettering.Number.At(34)) { Rect = new Rect(Length.Full - 120, Length.Full) { X = -30 } };
        var sign = new Label("", Lettering.Number.At(40)) { Rect = new Rect() };
        var signBack = new Image(strong) { Rect = new Rect(60, 60) { At = Spot.Right, X = -12 }, Children = { sign } };
        var withPower = new Node("LevelWithPower")
        {
            Rect = new Rect(),
            Children =
            {
                level,
                new PushButton(Panels.Dark with { Radius = 40 })
                {
                    Rect = new Rect(560, 84) { At = Spot.Bottom }, Components = { power }, Children = { recommended, signBack },
                },
            },
        };
        var alone = new Node("Level") { Rect = new Rect(), Children = { levelAlone } };
        var rewardsKey = SideKey(rewards, Icons.Trophy, "Rewards");
        return new GameMenuWindow
        {
            playButton = play, tasksButton = tasks, modesButton = modes, idleRewardButton = idle, waveRewardsButton = rewards, previewModeButton = preview,
            combatPowerPanel = withPower, singleLevelPanel = alone, cplevelText = level, singleLevelText = levelAlone,
            combatPowerText = recommended, cpInfoText = sign, combatPowerInfoImage = signBack, cpAlertSprite = weak, cpInfoSprite = strong,
            combatPowerInfoButtons = { power }, combatPowerInfoPopUpPrefab = CombatPower.Window, waveRewardButtonAlertRect = rewardsKey.Rect,
            animations = { title, left, right, pop, fade },
            Rect = new Rect(), Components = { new Group(), fade },
            Children =
            {
                new Node("Title") { Rect = new Rect(640, 210) { At = Spot.Top, Y = -262 }, Components = { title }, Children = { withPower, alone } },
                new Column
                {
                    Gap = 20, Align = Spot.Top, Rect = new Rect(SideWidth, 600) { At = Spot.TopLeft, X = Space.Margin, Y = SideTop }, Components = { left },
                    Children = { SideKey(tasks, Icons.Tasks, "Tasks"), SideKey(modes, Icons.Flag, "Modes") },
                },
                new Column
                {
                    Gap = 20, Align = Spot.Top, Rect = new Rect(SideWidth, 600) { At = Spot.TopRight, X = -Space.Margin, Y = SideTop }, Components = { right },
                    Children = { SideKey(idle, Icons.Chest, "Earnings"), rewardsKey, SideKey(preview, Icons.Map, "Levels") },
                },
                new TextButton("Play", size: 96)
                {
                    Rect = new Rect(560, 180) { At = Spot.Bottom, Y = 245 },
                    Components = { play, pop, Pulse(), Shortcut.GoOn, new HapticButton { hapticType = HapticType.LightImpact } },
                },
            },
        };
    });

    private static PanelPicture Sign(string name, PanelStyle style) => new($"Signs/{name}", style with { Radius = 30, Depth = 6, Shadow = 0 });

    private static Label Level() => new("", Lettering.Headline) { Rect = new Rect(Length.Full, 116) { At = Spot.Top } };

    private static PushButton SideKey(CustomButton button, IPicture icon, string name) => new(Panels.Cream)
    {
        Rect = new Rect(SideWidth, 172), Components = { button },
        Children =
        {
            new Image(icon) { Rect = new Rect(96, 96) { At = Spot.Top, Y = -12 } },
            new Label(name, Lettering.Number.At(30)) { Rect = new Rect(Length.Full - 16, 46) { At = Spot.Bottom, Y = 8 } },
        },
    };

    /// <summary>For the one thing here that asks to be pressed.</summary>
    private static LoopScaleButtonAnimation Pulse() => new()
    {
        animationInfo = new(1.1f, 0) { curve = Curve.Through((0, 1), (0.5f, 1.045f), (1, 1)), isNeedIgnoreTimeScale = true },
    };
}
