namespace Content;

/// <summary>All about one soldier: what he can do, what his next level brings and costs. Others carry out what is wished for here.</summary>
public sealed partial class CardInfoPopup : Component
{
    private const string MAX_LEVEL_KEY = "gamemenuwindow_maxlevel";

    /// <summary>The card, its level when it was opened, and how many levels it has gained since.</summary>
    public static event Action<UnitCard, int, int>? OnClosed;
    public static event Action<UnitCard>? OnUpgradeButtonClicked;
    public static event Action<CardInfoPopup, UnitCard>? OnSprayInfoClicked;

    /// <summary>The soldiers' templates: some fire several bullets at once.</summary>
    public required CharactersInfo charactersInfo;
    public List<BaseAnimation> showHideAnimations = [];
    public List<CustomButton> closeButtons = [];
    public required CustomButton sprayInfoButton, upgradeButton;
    public required UpgradePopUpCurrencyButton addCurrencyButton;
    public required UpgradePopUpCardsButton addCardsButton;

    private UnitCard currentCard = null!;
    private int upgradesCount, startCardLevel;

    static CardInfoPopup() => App.AtReset(static () => (OnClosed, OnUpgradeButtonClicked, OnSprayInfoClicked) = (null, null, null));

    public CustomButton UpgradeButton => upgradeButton;
    public bool IsUpgradeActive => upgradeButton.Button.IsOn;

    public void Initialize(UnitCard card, bool isNeedAnimateParameters, bool isNeedAnimatePrices)
    {
        currentCard = card;
        InitializeCardInfo(card, isNeedAnimateParameters, isNeedAnimatePrices);
    }

    public void Show()
    {
        startCardLevel = currentCard.CardLevel;
        Node.IsOn = true;
        showHideAnimations.Show();
    }

    public void Hide(bool isImmediate = false) => showHideAnimations.Hide(isImmediate, Node.Destroy);

    /// <summary>As if the player had done it. A window that goes can not be closed again.</summary>
    public void Close()
    {
        if (closeButtons.Count > 0 && closeButtons[0].IsLocked)
            return;
        closeButtons.ForEach(static button => button.Lock());
        upgradeButton.Lock();
        Hide();
        OnClosed?.Invoke(currentCard, startCardLevel, upgradesCount);
        upgradesCount = 0;
    }

    protected override void Wake()
    {
        foreach (var button in closeButtons)
            button.OnClick += _ => Close();
        sprayInfoButton.OnClick += _ => OnSprayInfoClicked?.Invoke(this, currentCard);
        upgradeButton.OnClick += _ => Upgrade();
    }

    /// <summary>Tutorials want no offers beside them.</summary>
    protected override void Start()
    {
        var areOffersOpen = AbTestController.UpgradePopUpButtonsInfo.isNeedShowPoUpButtons && SaveManager.MetaTutorialStateIndex < 0;
        foreach (var button in (ReusableButton[])[addCurrencyButton, addCardsButton])
        {
            button.Node.IsOn = areOffersOpen;
            if (!areOffersOpen)
                continue;
            button.OnFlyEnd += () => InitializeCardInfo(currentCard, false, false);
            button.TryUnlock();
        }
        if (!areOffersOpen)
            backgroundRectTransform.AnchoredPosition = Vector2.Zero;
    }

    private void Upgrade()
    {
        upgradesCount++;
        OnUpgradeButtonClicked?.Invoke(currentCard);
        levelTextBounceAnimation.Show();
        InitializeCardInfo(currentCard, true, true);
    }
}
