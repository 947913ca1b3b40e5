namespace Content;

public sealed class FarmModeUICard : ModeUICard, IReloadableView
{
    public required CustomButton startButton;
    public required Label attemptsText, timerText, infoText;

    public event Action<ModeSavedInfo>? OnStartButtonClicked;

    public ModeSavedInfo? ModeSavedInfo { get; private set; }
    public BaseModeRemoteInfo? ModeRemoteInfo { get; private set; }

    public void Initialize(BaseModeRemoteInfo modeRemoteInfo, ModeSavedInfo modeSavedInfo)
    {
        ModeRemoteInfo = modeRemoteInfo;
        ModeSavedInfo = modeSavedInfo;
        UpdateCard();
        infoText.Text = LocalizedTexts.ModeUICardInfoText;
    }

    public override void UpdateCard()
    {
        var attempts = ModeSavedInfo!.remainingAttemptsCount;
        attemptsText.Text = LocalizedTexts.GetVisitsLeftText(attempts);
        if (attempts < 1)
            startButton.Lock();
        else
            startButton.Unlock();
    }

    public void UpdateTimer(string timerText) => this.timerText.Text = timerText;

    protected override void Wake() => startButton.OnClick += _ => OnStartButtonClicked?.Invoke(ModeSavedInfo!);
}
