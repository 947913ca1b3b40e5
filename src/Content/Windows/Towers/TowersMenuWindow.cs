namespace Content;

/// <summary>All towers, and what can be known and done about the chosen one. It decides nothing: the towers part does what is asked for here.</summary>
public sealed partial class TowersMenuWindow : BaseWindow, ITranslated
{
    private const float DELAY_FOR_NORMALIZE_SCROLL = 0.2f, NORMALIZE_SCROLL_VALUE = 1;

    /// <summary>Seconds in which the last upgrade is celebrated. A press too many buys nothing.</summary>
    private const float UpgradeRest = 0.5f;

    public event Action<TowerUnitType>? OnCardClicked, OnUpgradeClicked;

    /// <summary>0 for the first place.</summary>
    public event Action<int>? OnAbilityButtonClicked;

    /// <summary>With the number of stars.</summary>
    public event Action<int>? OnStarButtonChanged;

    public required ITemplate<TowerUiCard> towerUiCardPrefab;
    public required Label towerNameText;
    public required TowerParametersPanel towerParametersPanel;
    public required Scroll scrollRect;
    public required Node towerCardsParentTransform;

    /// <summary>One for each number of stars.</summary>
    public List<StarsButton> starsButtons = [];

    /// <summary>The pieces of the line below them, with a gap at the chosen one.</summary>
    public List<Rect> masksForSeparateLine = [];
    public required CombatPowerUiUpgradedParameter cpUpgradedParameter;
    public required UiCardLevelText selectedUnitLevelText;
    public required UiPriceText cardsPriceText, currencyPriceText;
    public required CustomButton upgradeButton;
    public required Image cardImage;
    public required SelectAbilityButton firstAbilityButton, secondAbilityButton;

    private readonly List<TowerUiCard> towerUiCards = [];
    private TowerUnitType selectedTowerUnitType;
    private int selectedTowerUnitUpgradeLevel;
    private bool isCurrentCardWithMaxLevel;
    private TowerUiCard? selectedTowerUiCard;
    private StarsButton? currentSelectedStarsButton;

    public Scroll ScrollRect => scrollRect;
    public CustomButton UpgradeButton => upgradeButton;
    public SelectAbilityButton FirstAbilityButton => firstAbilityButton;
    public SelectAbilityButton SecondAbilityButton => secondAbilityButton;
    public List<TowerUiCard> TowerUiCards => towerUiCards;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        cpUpgradedParameter.InitializeTexts("", LocalizedTexts.CombatPowerPattern);
        if (screenInfo is TowersMenuWindowInfo info)
        {
            foreach (var type in info.units)
                towerUiCards.Add(CreateCard(type));
            foreach (var button in starsButtons)
                button.Button.Clicked += _ => StarsButton_OnClick(button);
            upgradeButton.Button.Clicked += _ => OnUpgradeClicked?.Invoke(selectedTowerUnitType);
        }
        Tweens.Delay(DELAY_FOR_NORMALIZE_SCROLL, this, static window => window.scrollRect.Position = NORMALIZE_SCROLL_VALUE).LinkTo(Node);
    }

    public void ChangeSelectedCard(TowerUnitType type)
    {
        selectedTowerUiCard?.UnSelect();
        (selectedTowerUnitType, selectedTowerUnitUpgradeLevel) = (type, LevelOf(type));
        selectedTowerUiCard = towerUiCards.Find(card => card.TowerUnitType == type);
        if (selectedTowerUiCard is null)
            return;
        selectedTowerUiCard.Select();
        UpdateView(isNeedAnimate: false);
        if (starsButtons.Find(static button => button.StarsCount == 1) is { } first)
            ChangeStarsButton(first);
    }

    /// <summary>The chosen tower has become better.</summary>
    public void Upgrade()
    {
        selectedTowerUnitUpgradeLevel = LevelOf(selectedTowerUnitType);
        UpdateView(isNeedAnimate: true);
        UpdateCard(selectedTowerUiCard!);
        if (upgradeButton.IsLocked)
            return;
        upgradeButton.Button.IsOn = false;
        Tweens.Delay(UpgradeRest, this, static window => window.upgradeButton.Button.IsOn = !window.upgradeButton.IsLocked).SetClock(TweenClock.Real).LinkTo(Node);
    }

    public void Translate()
    {
        if (selectedTowerUiCard is null)
            return;
        cpUpgradedParameter.InitializeTexts("", LocalizedTexts.CombatPowerPattern);
        UpdateView(isNeedAnimate: false);
    }

    protected override void Wake()
    {
        towerParametersPanel.OnMoreStateChanged += TowerParametersPanel_OnMoreStateChanged;
        firstAbilityButton.Button.Clicked += _ => OnAbilityButtonClicked?.Invoke(0);
        secondAbilityButton.Button.Clicked += _ => OnAbilityButtonClicked?.Invoke(1);
    }

    private static int LevelOf(TowerUnitType type) => TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber;

    private TowerUiCard CreateCard(TowerUnitType type)
    {
        var (card, data) = (towerUiCardPrefab.Create(towerCardsParentTransform), CommonObjectsData.GetUpgradedUnitData(type));
        card.Initialize(type, data.UnitSprite, data.UpgradeCardSmall);
        UpdateCard(card);
        if (!TowersInfoManager.IsTowerUnitOpened(type, out var location))
            card.Lock(location);
        card.OnClick += clicked => OnCardClicked?.Invoke(clicked.TowerUnitType);
        return card;
    }

    private static void UpdateCard(TowerUiCard card)
    {
        var record = TowerCardsStorage.GetTowerCardInfo(card.TowerUnitType, false);
        var next = TowersInfoManager.GetCardLevelInfo(card.TowerUnitType, record.levelNumber + 1);
        card.UpdateCardInfo(record.levelNumber, record.cardsCount, next?.cardsCount ?? -1, next is null);
    }

    private void StarsButton_OnClick(StarsButton button)
    {
        if (button == currentSelectedStarsButton)
            return;
        ChangeStarsButton(button);
        OnStarButtonChanged?.Invoke(button.StarsCount);
    }

    private void ChangeStarsButton(StarsButton button)
    {
        currentSelectedStarsButton?.UnSelect();
        currentSelectedStarsButton = button;
        for (var i = 0; i < masksForSeparateLine.Count; i++)
        {
            var mask = i == 0 ? button.mask1RectTransform : button.mask2RectTransform;
            masksForSeparateLine[i].Size = mask.Size;
            masksForSeparateLine[i].AnchoredPosition = mask.AnchoredPosition;
        }
        SetupParameters(isNeedAnimate: false);
        button.Select();
    }
}
