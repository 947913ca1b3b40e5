/*
 * Edits the squad in rows and touches the saved cards only when Apply is pressed. The constructor
 * makes a row for each equipped card; infos keeps the rows in order beside their nodes in the
 * column, and that order becomes the place in the field. Close raises OnClosed with false, Apply
 * with true.
 */
namespace Content;

/// <summary>Builds the squad anew from one row for each soldier. All other cards are lost.</summary>
public sealed class ChangeSquadDebugPopup : Piece
{
    private readonly List<SquadSoldierUiInfo> infos = [];
    private readonly Column rows = new() { Gap = 12, Rect = new Rect(Length.Full, Length.Fit) };

    public ChangeSquadDebugPopup()
    {
        Rect = new Rect();
        Components.Add(new Raised(2)); // over the sheet that opens it
        Children.Add(new Sheet("Squad", () => OnClosed?.Invoke(false), 1100)
        {
            Children = { rows, Sheet.Line(Sheet.Key("Add one", () => AddElement(PlayerUnitType.None, -1, RarityType.None)), Sheet.Key("Apply", Apply)) },
        });
        foreach (var card in UnitCardsStorage.UnitsCardsNonCached.Where(static card => card.isEquipped))
            AddElement(card.characterType, card.cardLevel, card.cardRarity);
    }

    /// <summary>Whether there is another squad now.</summary>
    public event Action<bool>? OnClosed;

    /// <param name="type">none for one more like the last</param>
    public void AddElement(PlayerUnitType type, int level, RarityType rarityType)
    {
        // "Add one" passes None: the last row's present choice is copied, or, with no rows, the
        // new one starts at the first type and level 1.
        var row = type == PlayerUnitType.None && infos is [.., var last]
            ? new SquadSoldierUiInfo(last.CharacterType, last.CharacterLevel, last.RarityType)
            : new SquadSoldierUiInfo(type, level, rarityType);
        // The row destroys its own node; it must leave infos too, or Apply would still make a card
        // of it.
        row.OnRemoved += removed => infos.Remove(removed);
        rows.Children.Add(row);
        infos.Add(row);
    }

    private void Apply()
    {
        // An empty squad is not written, and the window stays open.
        if (infos.Count == 0)
            return;
        SaveManager.CardsSavedInfos = UnitCardsStorage.DefaultCardsSavedInfo;
        UnitCardsStorage.Clear();
        for (var place = 0; place < infos.Count; place++)
        {
            var row = infos[place];
            // The first row takes over the card that is there after the reset, the others add
            // theirs: three rows reuse one card and add two.
            var card = place == 0
                ? UnitCardsStorage.UnitsCardsNonCached[0]
                : UnitCardsStorage.AddUnitCard(row.CharacterType, row.CharacterLevel, null, true, null, false, UsualSourceType.Free);
            card.characterType = row.CharacterType;
            card.cardLevel = row.CharacterLevel;
            card.cardRarity = row.RarityType;
            card.isEquipped = true;
            card.fieldPlaceIndex = place;
            UnitCardsStorage.SetNewCardSavedInfo(card.key, card, true);
        }
        OnClosed?.Invoke(true);
    }
}
