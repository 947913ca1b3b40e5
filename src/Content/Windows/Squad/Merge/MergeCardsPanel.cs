using static Content.MergeUnitCard;

namespace Content;

/// <summary>All soldiers who can still rise, and the slots into which three of them go. It shows; others decide.</summary>
public sealed partial class MergeCardsPanel : Component
{
    private const int MAX_GRID_ROWS_COUNT = 4;

    public required ITemplate<MergeUnitCard> unitCardPrefab;
    public required Scroll scrollRect;
    public required Grid unequippedCardsContainer;

    private readonly List<MergeUnitCard> mergeUnitCards = [];

    public event Action<CardSavedInfo>? OnUnitCardSelected;
    public event Action<CardSavedInfo>? OnUnitCardDeselected;
    public event Action? OnMainMergeCardClicked;

    /// <summary>The number of the slot.</summary>
    public event Action<int>? OnExtraMergeCardClicked;

    public List<MergeUnitCard> MergeUnitCards => mergeUnitCards;

    public void Initialize()
    {
        Run(LongList.Fill(InOrder(UnitCardsStorage.UnitsCards.FindAll(MergeUtility.CanRise)), AddWaitingCard, SortCards));
        scrollRect.Position = 1;
    }

    public MergeUnitCard CreateUnitCard(CardSavedInfo card)
    {
        var widget = Create(card, unequippedCardsContainer, PanelUnitCardClicked);
        widget.SetCardState(MergeCardState.Available);
        mergeUnitCards.Add(widget);
        return widget;
    }

    public void RemoveUnitCard(string cardKey)
    {
        if (Find(cardKey) is not { } card)
            return;
        mergeUnitCards.Remove(card);
        card.Node.Destroy();
    }

    public void SetCardState(string cardKey, MergeCardState state) => Find(cardKey)?.SetCardState(state);

    public void UpdateAllCards(MergeCardState state) => mergeUnitCards.ForEach(card => card.SetCardState(state));

    /// <summary>Chosen ones stay chosen.</summary>
    public void UpdateUnselectedCards(MergeCardState state) => UpdateUnselectedCards(_ => state);

    /// <summary>Only those who are like this one can be pressed.</summary>
    public void UpdateSuitableCards(CardSavedInfo like) => UpdateUnselectedCards(card =>
        card.Rarity == like.cardRarity && card.CharacterType == like.characterType ? MergeCardState.Available : MergeCardState.None);

    /// <summary>There are three of them.</summary>
    public bool CheckIfCanBeMerged(PlayerUnitType type, RarityType rarity) =>
        mergeUnitCards.Count(card => card.CharacterType == type && card.Rarity == rarity) >= MergeController.CARDS_COUNT_FOR_MERGE;

    /// <summary>First those who can be merged at once; then the rarest, the most important kinds, and the highest levels.</summary>
    public void SortCards()
    {
        foreach (var (place, card) in InOrder(mergeUnitCards).Index())
            card.Node.Order = place;
        unequippedCardsContainer.Columns = Math.Min(mergeUnitCards.Count, MAX_GRID_ROWS_COUNT);
    }

    private static IEnumerable<T> InOrder<T>(List<T> cards) where T : ISprayable
    {
        var threes = cards.GroupBy(static card => (card.CharacterType, card.Rarity))
            .Where(static group => group.Count() >= MergeController.CARDS_COUNT_FOR_MERGE).Select(static group => group.Key).ToHashSet();
        return cards.OrderByDescending(card => threes.Contains((card.CharacterType, card.Rarity))).ThenByDescending(static card => card.Rarity)
            .ThenByDescending(static card => card.CommonUnitCardData?.Priority).ThenByDescending(static card => card.CardLevel);
    }

    /// <summary>Unless he has been merged meanwhile.</summary>
    private void AddWaitingCard(CardSavedInfo card)
    {
        if (UnitCardsStorage.UnitsCards.Contains(card) && Find(card.key) is null)
            CreateUnitCard(card);
    }

    private MergeUnitCard Create(CardSavedInfo card, Node parent, Action<MergeUnitCard> pressed)
    {
        var widget = unitCardPrefab.Create(parent);
        widget.Initialize(card);
        widget.OnMainButtonClicked += pressed;
        return widget;
    }

    private MergeUnitCard? Find(string cardKey) => mergeUnitCards.Find(card => card.SavedCardKey == cardKey);

    private void UpdateUnselectedCards(Func<MergeUnitCard, MergeCardState> stateOf)
    {
        foreach (var card in mergeUnitCards)
        {
            if (card.CardState != MergeCardState.Selected)
                card.SetCardState(stateOf(card));
        }
    }

    private void PanelUnitCardClicked(MergeUnitCard widget)
    {
        if (UnitCardsStorage.GetCardSavedInfo(widget.SavedCardKey) is not { } card)
            return;
        if (widget.CardState == MergeCardState.Selected)
            OnUnitCardDeselected?.Invoke(card);
        else if (widget.CardState == MergeCardState.Available)
            OnUnitCardSelected?.Invoke(card);
    }
}
