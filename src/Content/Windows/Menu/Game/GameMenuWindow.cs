namespace Content;

/// <summary>Play, and everything around it. Buttons of what is not open yet are not there.</summary>
public sealed class GameMenuWindow : MenuWindow, ITranslated
{
    private const string WeakColour = "#FF624D", StrongColour = "#93E53C";

    /// <summary>The player wants to look through the levels.</summary>
    public static event Action? OnPreviewModeClick;

    public event Action? OnPlayClicked, OnTasksClicked, OnIdleRewardClick, OnModesClicked, OnCombatPowerInfoClicked, OnLevelRewardsButtonClick;

    /// <summary>For a squad that is weaker than recommended, and for all others.</summary>
    public string cpAlertSign = "!", cpInfoSign = "i";

    /// <summary>Behind the sign.</summary>
    public required IPicture cpAlertSprite, cpInfoSprite;
    public required ITemplate<CombatPowerInfoPopUp> combatPowerInfoPopUpPrefab;
    public required CustomButton playButton, previewModeButton, tasksButton, idleRewardButton, waveRewardsButton, modesButton;
    public List<CustomButton> combatPowerInfoButtons = [];

    /// <summary>One of them shows the level's number: with the recommended power, or alone.</summary>
    public required Node combatPowerPanel, singleLevelPanel;
    public required Label cplevelText, singleLevelText, combatPowerText, cpInfoText;
    public required Image combatPowerInfoImage;

    /// <summary>Where the badge of the level rewards goes.</summary>
    public required Rect waveRewardButtonAlertRect;

    private int recommendedPower;

    static GameMenuWindow() => App.AtReset(static () => OnPreviewModeClick = null);

    public CustomButton PlayButton => playButton;
    public CustomButton TasksButton => tasksButton;
    public CustomButton ModesButton => modesButton;
    public CustomButton WaveRewardButton => waveRewardsButton;
    public Rect WaveRewardButtonAlertRect => waveRewardButtonAlertRect;
    public Rect IdleRewardButtonRect => idleRewardButton.Rect;

    /// <summary>The one opened last.</summary>
    public CombatPowerInfoPopUp? CombatPowerInfoPopUp { get; private set; }

    public void SetCombatPower(int requiredCombatPower, int availableCombatPower)
    {
        var isWeak = availableCombatPower < requiredCombatPower;
        combatPowerInfoImage.Picture = isWeak ? cpAlertSprite : cpInfoSprite;
        cpInfoText.Text = isWeak ? cpAlertSign : cpInfoSign;
        recommendedPower = requiredCombatPower;
        Translate();
    }

    public void Translate()
    {
        cplevelText.Text = singleLevelText.Text = LocalizedTexts.GetLevelText(ProgressManager.CurrentLevelNumber);
        var colour = combatPowerInfoImage.Picture == cpAlertSprite ? WeakColour : StrongColour;
        combatPowerText.Text = LocalizedTexts.GetRecommendedCombatPowerText(colour, recommendedPower);
    }

    public void EnableCombatPowerPanel(bool isEnabled)
    {
        combatPowerPanel.IsOn = isEnabled;
        singleLevelPanel.IsOn = !isEnabled;
    }

    /// <summary>Beside the window, as it closes itself.</summary>
    public void OpenCombatPowerInfoPopUp()
    {
        CombatPowerInfoPopUp = combatPowerInfoPopUpPrefab.Create(Node.Parent);
        CombatPowerInfoPopUp.Initialize();
        CombatPowerInfoPopUp.Show();
    }

    protected override void Wake()
    {
        base.Wake();
        Translate();
        playButton.Button.Clicked += _ => OnPlayClicked?.Invoke();
        foreach (var button in combatPowerInfoButtons)
            button.Button.Clicked += _ => OnCombatPowerInfoClicked?.Invoke();
        Offer(tasksButton, TaskUtility.IsTasksAvailable, () => OnTasksClicked?.Invoke());
        Offer(modesButton, ModesUtility.IsModesAvailable, () => OnModesClicked?.Invoke());
        Offer(previewModeButton, AbTestController.IsShowPreviewModeButton, static () => OnPreviewModeClick?.Invoke());
        Offer(waveRewardsButton, WaveRewardGenerator.RewardInfo.isEnableWaveRewards, () => OnLevelRewardsButtonClick?.Invoke());
        Offer(idleRewardButton, IdleRewardGenerator.IsIdleRewardWorking, () => OnIdleRewardClick?.Invoke());
    }

    private static void Offer(CustomButton button, bool isOpen, Action press)
    {
        button.Node.IsOn = isOpen;
        if (isOpen)
            button.Button.Clicked += _ => press();
    }
}
