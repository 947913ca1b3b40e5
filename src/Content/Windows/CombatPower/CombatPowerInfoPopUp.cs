namespace Content;

/// <summary>What the squad and the towers of the next level are worth, one by one and together, beside what that level asks for.</summary>
public sealed class CombatPowerInfoPopUp : Component
{
    private const string TotalColour = "#FFD401", WeakColour = "#FF624D", StrongColour = "#93E53C";

    /// <summary>Seconds in which the panel takes its height.</summary>
    public float expandDuration = 1;

    /// <summary>From so many soldiers or towers on it is high.</summary>
    public int cardsTotalCountToExpand = 4;
    public float expandedPanelHeight = 1340, shortedPanelHeight = 1040;
    public required Rect backgroundRectTransform;
    public required Node unitCardsContainer, towerCardsHeader, towerCardsContainer;
    public required Label totalCombatPowerText, recommendedCombatPowerText;
    public required ITemplate<UnitCombatPowerCard> unitCardPrefab;
    public required ITemplate<TowerCombatPowerCard> towerCardPrefab;
    public List<BaseAnimation> showHideAnimations = [];
    public List<Button> closeButtons = [];

    private readonly List<UnitCombatPowerCard> unitCpCards = [];

    public void Initialize()
    {
        foreach (var card in UnitCardsStorage.UnitsCards)
        {
            if (card.isEquipped)
                AddUnitCard(card);
        }
        var areTowersOpen = TowersInfoManager.AreUpgradesOpen;
        var towers = areTowersOpen ? CombatPowerUtility.LevelTowers.FindAll(CombatPowerUtility.IsOpened) : [];
        towers.ForEach(AddTowerCard);
        towerCardsHeader.IsOn = towerCardsContainer.IsOn = areTowersOpen;
        ChangePanelHeight(Math.Max(unitCpCards.Count, towers.Count) < cardsTotalCountToExpand ? shortedPanelHeight : expandedPanelHeight);
        SetCombatPower(LevelsSequence.GetCurrentLevelCombatPower(), CombatPowerUtility.GetTotalCombatPower());
        SortUnitCards();
    }

    public void Show() => showHideAnimations.Show();

    public void Hide(bool isImmediate = false) => showHideAnimations.Hide(isImmediate, Node.Destroy);

    protected override void Wake()
    {
        foreach (var button in closeButtons)
            button.Clicked += _ => Hide();
    }

    private void AddUnitCard(CardSavedInfo card)
    {
        var row = unitCardPrefab.Create(unitCardsContainer);
        row.Initialize(card);
        unitCpCards.Add(row);
    }

    private void AddTowerCard(TowerUnitType type) =>
        towerCardPrefab.Create(towerCardsContainer).Initialize(type, CommonObjectsData.GetUpgradedUnitData(type).UnitSprite);

    private void ChangePanelHeight(float height) =>
        Tweens.To(backgroundRectTransform, static panel => panel.Size.Y, static (panel, height) => panel.Height = height, height, expandDuration)
            .SetEase(Ease.OutCubic).SetClock(TweenClock.Real).LinkTo(backgroundRectTransform.Node);

    private void SetCombatPower(int required, int available)
    {
        totalCombatPowerText.Text = LocalizedTexts.GetTotalCombatPowerText(TotalColour, available);
        recommendedCombatPowerText.Text = LocalizedTexts.GetRecommendedCombatPowerText(available < required ? WeakColour : StrongColour, required);
    }

    /// <summary>The rarest first, then the most important kinds, then the highest levels.</summary>
    private void SortUnitCards()
    {
        var sorted = unitCpCards.OrderByDescending(card => card.Rarity).ThenByDescending(card => card.Priority).ThenByDescending(card => card.CardLevel);
        foreach (var (place, card) in sorted.Index())
            card.Node.Order = place;
    }
}
