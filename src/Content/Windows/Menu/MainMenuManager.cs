using Content.MetaTutorial;

namespace Content;

/// <summary>Runs the menu: its frame stays while its parts change.</summary>
public sealed partial class MainMenuManager : Singleton<MainMenuManager>, IMenu
{
    /// <summary>How long pictures are counted after each change of parts.</summary>
    private const int SECONDS_COUNT_FOR_FPS_BETWEEN_PARTS = 3;

    /// <summary>The parts in the order of the bar at the bottom. None stands for one that is still to come.</summary>
    private static readonly MenuPartType[] bar = [MenuPartType.Shop, MenuPartType.Squad, MenuPartType.Game, MenuPartType.Towers, MenuPartType.None];

    /// <summary>A part has been entered.</summary>
    public event Action<MenuPartType>? OnMenuPartChanged;

    public List<MenuPartController> menuPartControllers = [];
    public MetaTutorialController? tutorialController;

    /// <summary>Opens when nobody asked for another one.</summary>
    public MenuPartType defaultSelectedButtonType = MenuPartType.Game;

    private MenuPartController? currentPartController;

    public MenuPartType CurrentMenuPartType => currentPartController?.MenuPartType ?? MenuPartType.None;

    /// <summary>The frame.</summary>
    public MainMenuUniversalWindow? ShowedWindow { get; private set; }

    /// <summary>The first that is one; null if there is none.</summary>
    public T? GetMenuPartController<T>() where T : MenuPartController => menuPartControllers.Find(static part => part is T) as T;

    public MainMenuButton? GetMenuPartButtonTransform(MenuPartType type) => ShowedWindow?.GetMenuPartButtonTransform(type);

    public void GoTo(MenuPartType part)
    {
        if (part != CurrentMenuPartType)
            ShowedWindow?.SelectMenuButton(part);
    }

    public void OpenModes() => GetMenuPartController<GameMenuController>()?.LaunchModes();

    public void GoToMenuPart(MenuPartType type)
    {
        PlexaController.StartTimeFpsTag($"{CurrentMenuPartType}_{type}", SECONDS_COUNT_FOR_FPS_BETWEEN_PARTS);
        currentPartController?.Exit();
        currentPartController = Find(type);
        if (currentPartController is null)
            return;
        if (currentPartController.IsNeedShowRankView)
            ShowedWindow?.ShowRank();
        else
            ShowedWindow?.HideRank();
        currentPartController.Enter();
        OnMenuPartChanged?.Invoke(type);
    }

    /// <summary>The present part has been made anew.</summary>
    public void TellPartAgain() => OnMenuPartChanged?.Invoke(CurrentMenuPartType);

    protected override void Wake() => Device.FrameRate = SaveManager.FrameRate;

    protected override void Start()
    {
        PlexaController.HideBanner();
        Clock.TimeScale = 1;
        var selected = TakeSelectedPart();
        ShowFrame(selected);
        CurrencyItemsController.Instance.CreateCurrencies([CurrencyType.Gold, CurrencyType.Money]);
        foreach (var part in menuPartControllers)
            part.Initialize();
        tutorialController?.Initialize();
        if (MenuNotificationsController.IsInstanceExist)
            MenuNotificationsController.Instance.Initialize();
        GoToMenuPart(selected);
        TryShowContinueGameWindow();
        BaseWindow.OnHided += BaseWindow_OnHided;
        if (!MetaTutorialController.IsFreeTutorialStage)
            return;
        TryShowModesInfoWindow();
        TryShowIdleRewardWindow();
    }

    protected override void Destroyed()
    {
        BaseWindow.OnHided -= BaseWindow_OnHided;
        if (ShowedWindow.Exists())
            ShowedWindow.OnButtonClicked -= ShowedWindow_OnButtonClicked;
    }

    private MenuPartController? Find(MenuPartType type) => menuPartControllers.Find(type, static (part, type) => part.MenuPartType == type);

    /// <summary>A wish for a part holds for one visit to the menu.</summary>
    private MenuPartType TakeSelectedPart()
    {
        var wanted = SaveManager.SelectedMenuPart;
        SaveManager.SelectedMenuPart = MenuPartType.None;
        return Find(wanted) is null ? defaultSelectedButtonType : wanted;
    }

    private void ShowFrame(MenuPartType selected)
    {
        var info = new MainMenuUniversalWindowInfo
        {
            buttonTypes = [.. bar], selectedButtonType = selected, comingTypes = [.. bar.Where(type => Find(type) is null)],
        };
        ShowedWindow = WindowManager.Instance.ShowWindow(WindowType.MainMenu, info) as MainMenuUniversalWindow;
        ShowedWindow?.OnButtonClicked += ShowedWindow_OnButtonClicked;
    }

    private void ShowedWindow_OnButtonClicked(MenuPartType menuPartType)
    {
        if (currentPartController is not null && menuPartType != MenuPartType.None && menuPartType != CurrentMenuPartType)
            GoToMenuPart(menuPartType);
    }
}
