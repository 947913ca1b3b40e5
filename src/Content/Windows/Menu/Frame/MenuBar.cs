namespace Content;

/// <summary>The menu's parts side by side. A, D and the arrows go from one to the next, and Escape back to the battle.</summary>
public sealed class MenuBar : Piece, IFrameStep
{
    public const float Height = 190;

    private const float TabWidth = 216, WideTabWidth = 330;

    private readonly List<MainMenuButton> tabs = [];
    private readonly Panel board = new(Panels.Wood with { Radius = 30, Depth = 0, Outline = 6, Gloss = 0.14f })
    {
        CatchesPresses = true, Rect = new Rect(Length.Screen + 60, 0) { At = Spot.Top, Y = -14 },
    };
    private MainMenuButton? chosen;

    /// <summary>Pressed while another part was still coming in, when no press gets through.</summary>
    private MainMenuButton? next;
    private bool isChanging;

    public MenuBar()
    {
        Rect = new Rect(0, Height) { At = Spot.Bottom };
        Components.Add(Slide = Appearing.Slide(new Vector2(0, -Height - 30)), new Shaped(_ => Spread()));
        Children.Add(board);
    }

    /// <summary>By a press, a key, or somebody who leads the player there.</summary>
    public event Action<MenuPartType>? OnChosen;

    public BaseAnimation Slide { get; }

    public void Fill(MainMenuUniversalWindowInfo info)
    {
        for (var place = 0; place < info.buttonTypes.Count; place++)
        {
            var type = info.buttonTypes[place];
            var tab = new MainMenuButton(type) { Rect = new Rect(new Length(1f / info.buttonTypes.Count, 0), 160) { At = Across(place), Y = 8 } };
            tab.OnClick += _ => Choose(tab);
            tabs.Add(tab);
            Children.Add(tab);
            if (type == MenuPartType.Towers && !TowersInfoManager.AreUpgradesOpen)
                tab.CloseUntil(AbTestController.TowerUpgradeAvailableLevel);
            else if (info.comingTypes.Contains(type))
                tab.CloseUntil(level: -1);
            if (type != info.selectedButtonType)
                continue;
            chosen = tab;
            tab.Select();
        }
        Spread();

        Vector2 Across(int place) => new(place / (info.buttonTypes.Count - 1f), 0);
    }

    public MainMenuButton? Find(MenuPartType type) => tabs.Find(type, static (tab, type) => tab.MenuPartType == type);

    public void Choose(MenuPartType type)
    {
        if (Find(type) is { } tab)
            Choose(tab);
    }

    void IFrameStep.FrameStep()
    {
        FinishChange();
        if (Keys.WasPressed(Key.Left) || Keys.WasPressed(Key.A))
            GoOn(-1);
        else if (Keys.WasPressed(Key.Right) || Keys.WasPressed(Key.D))
            GoOn(1);
        else if (Keys.WasPressed(Key.Escape) && !Shortcut.HasJustPressed(Key.Escape)
            && WindowManager.Instance.TopWindow is WindowType.ShopMenu or WindowType.SquadMenu or WindowType.TowersMenu)
            Press(Find(MenuPartType.Game));
    }

    /// <summary>Past whatever is still closed.</summary>
    private void GoOn(int step)
    {
        if (chosen is null || Keys.TakesText)
            return;
        var place = tabs.IndexOf(next ?? chosen) + step;
        while (place >= 0 && place < tabs.Count && tabs[place].IsClosed)
            place += step;
        Press(tabs.ElementAtOrDefault(place));
    }

    private void Press(MainMenuButton? tab)
    {
        if (isChanging)
            next = tab ?? next;
        else if (tab is not null && Shortcut.Reaches(tab))
            tab.Click();
    }

    /// <summary>The last press counts, however hasty it was.</summary>
    private void FinishChange()
    {
        if (!isChanging)
            return;
        foreach (var touch in Touches.All)
        {
            if (touch.IsNew && !Pointers.Work)
                Press(tabs.Find(touch.Start, static (tab, place) => tab.Rect.Contains(place)));
        }
        if (!Pointers.Work)
            return;
        isChanging = false;
        Press(next);
        next = null;
    }

    private void Choose(MainMenuButton tab)
    {
        if (tab.IsClosed)
            return;
        if (tab != chosen)
        {
            chosen?.Deselect();
            chosen?.Unlock();
            chosen = tab;
            tab.Select();
        }
        tab.Lock();
        isChanging = true;
        OnChosen?.Invoke(tab.MenuPartType);
    }

    /// <summary>The board goes on below whatever keeps the tabs off the edges of the screen.</summary>
    private void Spread()
    {
        Rect.Width = tabs.Count * (Shaped.IsWide ? WideTabWidth : TabWidth);
        board.Rect.Height = Length.Full + 20 + View.CanvasSize.Y * (1 - View.SafeArea.W / View.Size.Y);
    }
}
