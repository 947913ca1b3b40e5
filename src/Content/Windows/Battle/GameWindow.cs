namespace Content;

/// <summary>Lies over the battlefield. It needs the level, so it opens when that stands.</summary>
public sealed partial class GameWindow : BaseMenuWindow
{
    public required BaseAnimation settingsButtonAnimation;

    private SaveBaseLevel saveBaseLevel = null!;
    private WaveController waveController = null!;

    protected override void Wake()
    {
        base.Wake();
        saveBaseLevel = LevelManager.Instance.CurrentLevel!;
        waveController = saveBaseLevel.WaveController;
        RateUsWindow.OnRateUsShown += RateUsWindow_OnRateUsShown;
        LevelManager.OnLevelPrepareEnd += LevelManager_OnLevelPrepareEnd;
        PrepareStartWaveButton();
        PrepareRushButton();
    }

    protected override void SettingsButton_OnClick() => WindowManager.Instance.ShowWindow(WindowType.GameSettingsWindow);

    protected override void Destroyed()
    {
        base.Destroyed();
        RateUsWindow.OnRateUsShown -= RateUsWindow_OnRateUsShown;
        LevelManager.OnLevelPrepareEnd -= LevelManager_OnLevelPrepareEnd;
        ForgetWaves();
        AutoRushModeService.OnCanShowRushModeButton -= AutoRushModeService_OnCanShowRushModeButton;
    }

    /// <summary>It does not come back in this level.</summary>
    private void RateUsWindow_OnRateUsShown() => settingsButtonAnimation.Hide();

    /// <summary>There is nothing left to pause, and nowhere to go but on.</summary>
    private void LevelManager_OnLevelPrepareEnd(bool isWin) => settingsButtonAnimation.Hide();
}
