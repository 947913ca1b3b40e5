using static Content.MergeUnitCard;

namespace Content;

/// <summary>All soldiers who can still rise, and the slots into which three of them go. It shows; others decide.</summary>
public sealed partial class MergeCardsPanel : Piece
{
    private const int MostColumns = 4;

    private readonly List<MergeUnitCard> mergeUnitCards = [];
    private readonly Scroll scroll = new() { Rect = new Rect(Length.Full + 20, 634) { At = Spot.Bottom, Y = -24 }, Components = { new ClipArea() } };
    private readonly Grid cards = new(MostColumns)
    {
        Gap = 16, CellWidth = MergeUnitCard.Width, CellHeight = MergeUnitCard.Height, Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top },
    };

    public MergeCardsPanel()
    {
        Rect = new Rect();
        AddSlots();
        scroll.Children.Add(new Column
        {
            Margins = new Margins(10, 10, 20, 30), Rect = new Rect(Length.Full, Length.Fit) { At = Spot.Top }, Children = { cards },
        });
        Children.Add(scroll);
    }

    public event Action<CardSavedInfo>? OnUnitCardSelected;
    public event Action<CardSavedInfo>? OnUnitCardDeselected;
    public event Action? OnMainMergeCardClicked;

    /// <summary>The number of the slot.</summary>
    public event Action<int>? OnExtraMergeCardClicked;

    public List<MergeUnitCard> MergeUnitCards => mergeUnitCards;

    public void Initialize()
    {
        Run(LongList.Fill(InOrder(UnitCardsStorage.UnitsCards.FindAll(MergeUtility.CanRise)), AddWaitingCard, SortCards));
        scroll.Position = 1;
    }

    public void CreateUnitCard(CardSavedInfo card)
    {
        var widget = Create(card, cards, PanelUnitCardClicked);
        widget.SetCardState(MergeCardState.Available);
        mergeUnitCards.Add(widget);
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

    /// <summary>First those who can be merged at once.</summary>
    public void SortCards()
    {
        foreach (var (place, card) in InOrder(mergeUnitCards).Index())
            card.Node.Order = place;
        cards.Columns = Math.Min(mergeUnitCards.Count, MostColumns);
    }

    private static IEnumerable<T> InOrder<T>(List<T> cards) where T : ISprayable =>
        cards.BestFirst().OrderByDescending(card => MergeUtility.IsOneOfThree(cards, card));

    private static MergeUnitCard Create(CardSavedInfo card, Node parent, Action<MergeUnitCard> pressed)
    {
        var widget = new MergeUnitCard(card);
        widget.MainButton.OnClick += _ => pressed(widget);
        parent.Children.Add(widget);
        return widget;
    }

    /// <summary>Unless he has been merged meanwhile.</summary>
    private void AddWaitingCard(CardSavedInfo card)
    {
        if (UnitCardsStorage.UnitsCards.Contains(card) && Find(card.key) is null)
            CreateUnitCard(card);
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
