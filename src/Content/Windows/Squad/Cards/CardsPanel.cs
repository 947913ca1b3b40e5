namespace Content;

/// <summary>The player's soldiers: those of the squad above, all others below.</summary>
public sealed partial class CardsPanel : Component
{
    private const int MAX_GRID_ROWS_COUNT = 4;

    public required ITemplate<UnitCard> unitCardPrefab;
    public required ITemplate<CardInfoPopup> cardInfoPopupPrefab;
    public required ITemplate<SprayingInfoPopUp> sprayingInfoPopupPrefab;
    public required Grid equippedCardsContainer, unequippedCardsContainer;

    /// <summary>Stands over the others, or says where they come from.</summary>
    public required Node otherCardsUnderLine, noOtherCardsHint;

    /// <summary>Pop-ups open here.</summary>
    public required Node popUpsParent;

    /// <summary>In the order in which they came.</summary>
    private readonly List<UnitCard> unitCards = [];
    private CardInfoPopup? cardsPopup;
    private SprayingInfoPopUp? sprayingInfoPopUp;
    private bool isFilling;

    /// <summary>Whether the soldier stood on the field before the press.</summary>
    public event Action<UnitCard, bool>? OnUnitCardEquippedClicked;

    /// <summary>A card has opened, or the open one has closed.</summary>
    public event Action<UnitCard?, bool>? OnUnitCardMainButtonClicked;

    /// <summary>There are more or fewer cards for its next level.</summary>
    public event Action<UnitCard>? OnUnitCardUpgraded;

    /// <summary>The open one.</summary>
    public UnitCard? LastClickedCard { get; set; }
    public List<UnitCard> AllCards => unitCards;
    public CardInfoPopup? CardInfoPopup => cardsPopup.Exists() ? cardsPopup : null;
    public SprayingInfoPopUp? SprayingInfoPopUp => sprayingInfoPopUp.Exists() ? sprayingInfoPopUp : null;

    public void Initialize()
    {
        var cards = UnitCardsStorage.UnitsCardsNonCached.FindAll(static card => card.characterType != PlayerUnitType.None);
        Run(LongList.Fill(InOrder(cards).OrderByDescending(static card => card.isEquipped), AddWaitingCard, () =>
        {
            TakeOrderOf(cards);
            Arrange();
        }));
        scrollRect.Moved += Scroll_Moved;
        UnitCardsStorage.OnUpgradeCardsValueChanged += ChangeCardsProgress;
        UnitCardsStorage.OnUnitCardAdded += UnitCardsStorage_OnUnitCardAdded;
    }

    /// <summary>Brings those who stand on the field to the squad's list, and puts both lists in order once.</summary>
    public void ShowSquad(Action<UnitCard> standUp)
    {
        isFilling = true;
        foreach (var card in unitCards)
        {
            if (card.IsEquipped)
                standUp(card);
        }
        isFilling = false;
        Arrange();
        scrollRect.Position = 1;
    }

    public UnitCard AddUnitCard(CardSavedInfo saved, bool shouldSortCards)
    {
        var card = CreateUnitCard(saved);
        if (shouldSortCards)
            SortCardsByDescending();
        RebuildPanel();
        scrollRect.Position = 1;
        return card;
    }

    /// <summary>Salvaged or merged.</summary>
    public void RemoveUnitCard(UnitCard card)
    {
        if (LastClickedCard == card)
            LastClickedCard = null;
        unitCards.Remove(card);
        card.Node.Destroy();
        RebuildPanel();
    }

    /// <summary>In both lists the rarest first, then the most important kinds, then the highest levels.</summary>
    public void SortCardsByDescending()
    {
        Sort(isEquipped: true);
        Sort(isEquipped: false);

        void Sort(bool isEquipped)
        {
            foreach (var (place, card) in InOrder(unitCards.Where(card => card.IsEquipped == isEquipped)).Index())
                card.Node.Order = place;
        }
    }

    public void RebuildPanel()
    {
        ChangeContainerRowsCount(equippedCardsContainer);
        ChangeContainerRowsCount(unequippedCardsContainer);
        otherCardsUnderLine.IsOn = unequippedCardsContainer.Node.Children.Count > 0;
        noOtherCardsHint.IsOn = !otherCardsUnderLine.IsOn;
    }

    public void ChangeCardsProgress(PlayerUnitType type, int count)
    {
        foreach (var card in unitCards)
        {
            if (card.CharacterType != type)
                continue;
            card.ChangeCardsAmount(count);
            OnUnitCardUpgraded?.Invoke(card);
        }
    }

    /// <summary>The last soldier stays on the field.</summary>
    public void TryLockCardEquipButton()
    {
        if (unitCards.FindAll(static card => card.IsEquipped) is [var last])
            last.LockEquipButton();
    }

    public void UnlockCardEquipButton()
    {
        foreach (var card in unitCards)
        {
            if (card.IsEquipped)
                card.UnlockEquipButton();
        }
    }

    public void HideClickedCard()
    {
        if (LastClickedCard.Exists())
            LastClickedCard.HideButtons();
        LastClickedCard = null;
    }

    public SprayingInfoPopUp CreateSprayingInfoPopup(SprayUnitCard card)
    {
        sprayingInfoPopUp = sprayingInfoPopupPrefab.Create(popUpsParent);
        sprayingInfoPopUp.Initialize(card);
        sprayingInfoPopUp.Show();
        return sprayingInfoPopUp;
    }

    protected override void Destroyed()
    {
        UnitCardsStorage.OnUpgradeCardsValueChanged -= ChangeCardsProgress;
        UnitCardsStorage.OnUnitCardAdded -= UnitCardsStorage_OnUnitCardAdded;
    }

    private static void ChangeContainerRowsCount(Grid grid) => grid.Columns = Math.Min(grid.Node.Children.Count, MAX_GRID_ROWS_COUNT);

    private static IEnumerable<T> InOrder<T>(IEnumerable<T> cards) where T : ISprayable => cards.OrderByDescending(static card => card.Rarity)
        .ThenByDescending(static card => card.CommonUnitCardData?.Priority).ThenByDescending(static card => card.CardLevel);

    /// <summary>Cards that are newer come last.</summary>
    private void TakeOrderOf(List<CardSavedInfo> cards)
    {
        var places = cards.Index().ToDictionary(static entry => entry.Item.key, static entry => entry.Index);
        unitCards.Sort((one, other) => PlaceOf(one).CompareTo(PlaceOf(other)));

        int PlaceOf(UnitCard card) => places.GetValueOrDefault(card.SavedCardKey, int.MaxValue);
    }

    /// <summary>Unless he has been given up meanwhile.</summary>
    private void AddWaitingCard(CardSavedInfo card)
    {
        if (UnitCardsStorage.GetCardSavedInfo(card.key) is { } saved)
            CreateUnitCard(saved);
    }

    /// <summary>He comes to the squad's list when he stands on the field.</summary>
    private UnitCard CreateUnitCard(CardSavedInfo saved)
    {
        var card = unitCardPrefab.Create(unequippedCardsContainer);
        unitCards.Add(card);
        card.Initialize(saved);
        card.OnMainButtonClicked += UnitCard_OnMainButtonClicked;
        card.OnInfoUpgradeButtonClicked += UnitCard_OnInfoUpgradeButtonClicked;
        card.OnEquipButtonClicked += UnitCard_OnEquipButtonClicked;
        card.OnEquipped += UnitCard_OnEquipped;
        return card;
    }

    private void UnitCardsStorage_OnUnitCardAdded(CardSavedInfo card) => AddUnitCard(card, true);

    private void UnitCard_OnMainButtonClicked(UnitCard card, bool isShowed)
    {
        if (isShowed)
            HideClickedCard();
        LastClickedCard = isShowed ? card : null;
        scrollRect.Stop();
        ScrollToCard(card);
        OnUnitCardMainButtonClicked?.Invoke(LastClickedCard, isShowed);
    }

    private void UnitCard_OnInfoUpgradeButtonClicked(UnitCard card)
    {
        HideClickedCard();
        cardsPopup = cardInfoPopupPrefab.Create(popUpsParent);
        cardsPopup.Initialize(card, isNeedAnimateParameters: false, isNeedAnimatePrices: false);
        cardsPopup.Show();
    }

    private void UnitCard_OnEquipButtonClicked(UnitCard card, bool isEquipped)
    {
        HideClickedCard();
        OnUnitCardEquippedClicked?.Invoke(card, isEquipped);
    }

    private void UnitCard_OnEquipped(UnitCard card, bool isEquipped)
    {
        card.Node.SetParent(isEquipped ? equippedCardsContainer : unequippedCardsContainer, keepWorldPose: false);
        if (!isEquipped)
            card.UnlockEquipButton();
        if (!isFilling)
            Arrange();
    }

    private void Arrange()
    {
        UnlockCardEquipButton();
        TryLockCardEquipButton();
        SortCardsByDescending();
        RebuildPanel();
    }
}
