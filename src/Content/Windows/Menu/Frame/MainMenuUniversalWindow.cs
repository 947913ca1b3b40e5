namespace Content;

/// <summary>Stays over the whole menu: a bar with its parts at the bottom of the screen, the player's rank and the way to the settings at the top.</summary>
public sealed class MainMenuUniversalWindow : MenuWindow
{
    public static readonly Template<MainMenuUniversalWindow> Window =
        WindowTemplate.Of<MainMenuUniversalWindow>(WindowType.MainMenu, static () => new MainMenuUniversalWindow());

    private readonly MenuBar bar = new();
    private readonly RankPlate rank = new();

    /// <summary>To the place of the rank while that is hidden.</summary>
    private readonly LocalMoveAnimation moveUpSettings = Appearing.Slide(new Vector2(0, 112));

    private MainMenuUniversalWindow()
    {
        var fade = Appearing.Fade();
        moveUpSettings.setInBegin = false;
        moveUpSettings.isEndOffset = true;
        var settings = new IconButton(Icons.Gear)
        {
            Rect = new Rect(96, 96) { At = Spot.TopRight, X = -Space.Margin, Y = -142 },
            Action = () => WindowManager.Instance.ShowWindow(WindowType.MenuSettingsWindow),
            Components = { moveUpSettings },
        };
        animations = [bar.Slide, fade];
        Rect = Rect.OverScreen();
        Components.Add(new Group(), fade, new HideUiViaFade());
        Children.Add(new Node("Corners") { Rect = new Rect(), Components = { new SafeArea() }, Children = { rank, settings, bar } });
    }

    /// <summary>Another part than before, or the same one again.</summary>
    public event Action<MenuPartType>? OnButtonClicked
    {
        add => bar.OnChosen += value;
        remove => bar.OnChosen -= value;
    }

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (screenInfo is not MainMenuUniversalWindowInfo info)
            return;
        bar.Fill(info);
        rank.UpdateViewByCurrentRank();
    }

    public void ShowRank()
    {
        rank.Show();
        moveUpSettings.Hide();
    }

    public void HideRank()
    {
        rank.Hide();
        moveUpSettings.Show();
    }

    /// <summary>As if the player had pressed it.</summary>
    public void SelectMenuButton(MenuPartType type) => bar.Choose(type);

    public MainMenuButton? GetMenuPartButtonTransform(MenuPartType type) => bar.Find(type);

    protected override void Wake()
    {
        base.Wake();
        RankManager.OnRankPointsChanged += RankManager_OnRankPointsChanged;
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        RankManager.OnRankPointsChanged -= RankManager_OnRankPointsChanged;
    }

    private void RankManager_OnRankPointsChanged(int points) => rank.UpdateViewByCurrentRank();
}
