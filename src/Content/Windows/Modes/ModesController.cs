namespace Content;

/// <summary>Knows the game modes that the menu offers, and opens the window in which the player chooses one.</summary>
public sealed class ModesController : Singleton<ModesController>
{
    public ModeSharedInfo sharedInfo = new();
    public FarmModeMenuInfo farmModeMenuInfo = new();
    public TowerDefenceModeMenuInfo towerDefenceModeMenuInfo = new();

    private GameMenuController? gameMenuController;
    private List<ModeMenuState> states = [];

    static ModesController() => App.AtReset(static () => OnTimerEnded = null);

    /// <summary>A mode's attempts have been refilled.</summary>
    public static event Action? OnTimerEnded;

    protected override void Wake()
    {
        var farm = new FarmModeMenuState(farmModeMenuInfo, sharedInfo);
        farm.OnTimerEnded += static () => OnTimerEnded?.Invoke();
        states =
        [
            new TowerDefenceModeMenuState(towerDefenceModeMenuInfo, sharedInfo), farm,
            new ComingSoonMenuState(new ComingSoonMenuInfo(), sharedInfo), new ComingSoonMenuState(new ComingSoonMenuInfo(), sharedInfo),
        ];
        foreach (var state in states)
            state.Initialize();
    }

    protected override void Start()
    {
        gameMenuController = sharedInfo.mainMenuManager.GetMenuPartController<GameMenuController>();
        gameMenuController?.OnModesClicked += GameMenuController_OnModesClicked;
    }

    protected override void Destroyed()
    {
        gameMenuController?.OnModesClicked -= GameMenuController_OnModesClicked;
        foreach (var state in states)
            state.Dispose();
    }

    private void GameMenuController_OnModesClicked()
    {
        if (WindowManager.Instance.ShowWindow(WindowType.ModesWindow) is not ModesWindow window)
            return;
        foreach (var state in states)
            state.Display(window);
    }
}
