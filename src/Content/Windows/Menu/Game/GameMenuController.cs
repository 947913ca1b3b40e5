namespace Content;

/// <summary>The part of the menu from which levels are started.</summary>
public sealed class GameMenuController : MenuPartController
{
    /// <summary>The level is to begin.</summary>
    public event Action? OnPlayClicked;
    public event Action? OnTaskClicked;
    public event Action? OnModesClicked;

    public LevelPreviewScrollModeService? levelPreviewScrollModeService;

    private GameMenuWindow? gameMenuWindow;

    /// <summary>The window of idle rewards has not opened by itself yet.</summary>
    private bool isFirstFullRewardShow = true;

    /// <summary>Null while another part is open.</summary>
    public GameMenuWindow? GameMenuWindow => gameMenuWindow.Exists() ? gameMenuWindow : null;
    public CustomButton? PlayButton => GameMenuWindow?.PlayButton;
    public CustomButton? TasksButton => GameMenuWindow?.TasksButton;

    /// <summary>Nothing should open over the way into it.</summary>
    public bool IsLevelStarting { get; private set; }

    /// <summary>As if Play had been pressed.</summary>
    public void LoadScene()
    {
        IsLevelStarting = true;
        OnPlayClicked?.Invoke();
    }

    public void LaunchModes() => OnModesClicked?.Invoke();

    public override void Initialize() { }

    public override void Enter()
    {
        base.Enter();
        gameMenuWindow = WindowManager.Instance.ShowWindow(WindowType.GameMenu) as GameMenuWindow;
        if (gameMenuWindow is null)
            return;
        BaseWindow.OnHided -= BaseWindow_OnHided; // whoever enters anew without leaving hears once
        BaseWindow.OnHided += BaseWindow_OnHided;
        gameMenuWindow.OnPlayClicked += LoadScene;
        gameMenuWindow.OnTasksClicked += () => OnTaskClicked?.Invoke();
        gameMenuWindow.OnModesClicked += LaunchModes;
        gameMenuWindow.OnCombatPowerInfoClicked += gameMenuWindow.OpenCombatPowerInfoPopUp;
        gameMenuWindow.OnIdleRewardClick += static () => Open(WindowType.IdleRewardWindow, "passive_earnings_window_open");
        gameMenuWindow.OnLevelRewardsButtonClick += static () => Open(WindowType.LevelRewardWindow, "wave_reward_window_open");
        if (levelPreviewScrollModeService is { HasRow: false })
            gameMenuWindow.LevelsButton.Node.IsOn = false;
        if (CombatPowerUtility.IsCombatPowerAvailable)
            gameMenuWindow.SetCombatPower(LevelsSequence.GetCurrentLevelCombatPower(), CombatPowerUtility.GetTotalCombatPower());
        gameMenuWindow.EnableCombatPowerPanel(CombatPowerUtility.IsCombatPowerAvailable);
    }

    public override void Exit()
    {
        base.Exit();
        BaseWindow.OnHided -= BaseWindow_OnHided;
        GameMenuWindow?.Hide();
    }

    protected override void Destroyed() => BaseWindow.OnHided -= BaseWindow_OnHided;

    private static void Open(WindowType type, string eventName)
    {
        WindowManager.Instance.ShowWindow(type);
        PlexaController.TrackEvent(eventName, 0, 0, "", "");
    }

    /// <summary>After whatever greeted the player.</summary>
    private void BaseWindow_OnHided(BaseWindow window)
    {
        var isGreeting = window.WindowType is WindowType.ModesInfoWindow or WindowType.UWantContinue;
        if (!isGreeting || !isFirstFullRewardShow || IsLevelStarting || !IdleRewardGenerator.IsFullRewardAvailable)
            return;
        isFirstFullRewardShow = false;
        WindowManager.Instance.ShowWindow(WindowType.IdleRewardWindow);
    }
}
