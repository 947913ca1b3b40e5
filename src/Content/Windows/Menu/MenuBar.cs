namespace Content;

/// <summary>The menu's parts side by side. The chosen one lights up and stands out of the bar.</summary>
public sealed class MenuBar : Piece
{
    public const float Height = 190;

    private const int Places = 5;
    private const float IconSide = 92, ChosenScale = 1.42f, Seconds = 0.24f, NoticeSeconds = 1.3f;

    private static readonly PanelStyle
        lit = Panels.Yellow with { Radius = 32, Depth = 11, Shadow = 0.35f },
        plain = Panels.Wood with { Top = 0xDF9C58, Bottom = 0xBE7238, Radius = 32, Depth = 11, Shadow = 0 };

    private static readonly float tabWidth = View.Column.X / Places;
    private static readonly Vector2 iconPlace = new(0, 26), chosenRise = new(0, 34);

    public static Dictionary<MenuPartType, ButtonInfo> Looks => new()
    {
        [MenuPartType.Shop] = Look(Icons.Shop, "mainmenu_shop"),
        [MenuPartType.Squad] = Look(Icons.Squad, "mainmenu_squad"),
        [MenuPartType.Game] = Look(Icons.Battle, "mainmenu_game"),
        [MenuPartType.Towers] = Look(Icons.Towers, "mainmenu_towers"),
        [MenuPartType.None] = Look(Icons.Lock, "mainmenu_soon"),
    };

    private static readonly Template<ComingSoonLabel> notice = new("Widgets/ComingSoon", static () =>
    {
        var text = new Label("", Lettering.Strong.At(30)) { Wraps = true, Rect = new Rect(Length.Full - 28, Length.Full - 16) };
        var rise = new TweenPlayer
        {
            Make = static node => node.Rect.MoveTo(node.Rect.AnchoredPosition + new Vector2(0, 30), NoticeSeconds)
                .SetEase(Ease.OutCubic).SetClock(TweenClock.Real),
        };
        var fade = new TweenPlayer
        {
            Make = static node => node.Need<Group>().FadeTo(0, 0.2f).SetDelay(NoticeSeconds - 0.2f).SetClock(TweenClock.Real)
                .OnDone(node, static node => node.Need<ComingSoonLabel>().Kill()),
        };
        return new Panel(Panels.Cream with { Radius = 26, Depth = 7 })
        {
            Rect = new Rect(Length.Full - 12, 92) { At = Spot.Bottom, Y = 46 },
            Components = { new Group(), new ComingSoonLabel { labelText = text, animations = { rise, fade } }, rise, fade, new Popping(seconds: 0.3f) },
            Children = { text },
        };
    });

    private readonly List<MainMenuButton> tabs = [];

    public MenuBar()
    {
        Rect = new Rect(View.Column.X, Height) { At = Spot.Bottom };
        Components.Add(Slide = Appearing.Slide(new Vector2(0, -Height - 30)));
        Children.Add(new Panel(Panels.Wood with { Radius = 30, Depth = 0, Outline = 6, Gloss = 0.14f })
        {
            CatchesPresses = true, Rect = new Rect(Length.Screen + 60, Length.Full + 20) { At = Spot.Top, Y = -14 },
            Components = { new MainMenuSeparatorPanel() },
        });
        for (var place = 0; place < Places; place++)
        {
            tabs.Add(Tab(place));
            Children.Add(tabs[place]);
        }
    }

    public IReadOnlyList<MainMenuButton> Tabs => tabs;

    public BaseAnimation Slide { get; }

    private static ButtonInfo Look(IPicture icon, string nameKey) =>
        new() { icon = icon, nameKey = nameKey, iconAnchors = iconPlace, size = new Vector2(IconSide), selectedIconAnchorsOffset = chosenRise };

    private static MainMenuButton Tab(int place)
    {
        var light = WhenChosen(new GroupFadeAnimation());
        var move = WhenChosen(new LocalMoveAnimation { isEndOffset = true });
        var grow = WhenChosen(new ScaleAnimation { beginScale = 1, endScale = ChosenScale });
        var icon = new Image { Rect = new Rect(IconSide, IconSide) { X = iconPlace.X, Y = iconPlace.Y }, Components = { move, grow } };
        var name = new Label("", Lettering.Number.At(34)) { Rect = new Rect(Length.Full - 24, 50) { At = Spot.Bottom, Y = 14 } };
        var badge = new Node("Badge") { Rect = new Rect(60, 0) { At = Spot.TopRight, X = -32, Y = -14 } };
        var button = new Button();
        var squeeze = new PressedButtonAnimation();
        var tab = new MainMenuButton
        {
            button = button, buttonNameText = name, iconImage = icon, alertRect = badge.Rect, iconLocalMoveAnimation = move,
            selectButtonAnimations = { light, move, grow }, comingSoonLabelPrefab = notice,
            Rect = new Rect(tabWidth, 160) { At = Spot.BottomLeft, X = place * tabWidth, Y = 8 },
            Components = { button, squeeze },
            Children =
            {
                new Panel(plain) { Rect = new Rect(Length.Full - 10, 150) { At = Spot.Bottom } },
                new Panel(lit) { Rect = new Rect(Length.Full, 192) { At = Spot.Bottom }, Components = { new Group(), light } },
                icon, name, badge,
            },
        };
        button.Clicked += _ => (tab.IsLocked ? ButtonSounds.Denied : ButtonSounds.Tab).Play();
        return tab;
    }

    /// <summary>Begins hidden, and takes its time both ways.</summary>
    private static T WhenChosen<T>(T animation) where T : BaseAnimation
    {
        animation.setInBegin = true;
        animation.useAsShow = true;
        animation.showUiAnimationInfo = new(Seconds, 0) { ease = Ease.OutCubic, isNeedIgnoreTimeScale = true };
        return animation;
    }
}
