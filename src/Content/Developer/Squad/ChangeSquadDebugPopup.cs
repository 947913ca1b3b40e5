namespace Content;

/// <summary>Builds the squad anew from one row for each soldier. All other cards are lost.</summary>
public sealed class ChangeSquadDebugPopup : Component
{
    public required ITemplate<SquadSoldierUiInfo> squadSoldierUiInfoPrefab;
    public required Button addButton, closeButton, applyButton;
    public required CharactersInfo charactersInfo;

    /// <summary>The rows hang below this node.</summary>
    public required Node parentForInfo;

    private readonly List<SquadSoldierUiInfo> infos = [];

    /// <summary>Whether there is another squad now.</summary>
    public event Action<bool>? OnClosed;

    /// <param name="type">none for one more like the last</param>
    public void AddElement(PlayerUnitType type, int level, RarityType rarityType)
    {
        if (type == PlayerUnitType.None && infos is [.., var last])
        {
            type = last.CharacterType;
            level = last.CharacterLevel;
            rarityType = last.RarityType;
        }
        var row = squadSoldierUiInfoPrefab.Create(parentForInfo);
        row.Initialize(charactersInfo, type, level, rarityType);
        row.OnRemoved += removed => infos.Remove(removed);
        infos.Add(row);
    }

    protected override void Wake()
    {
        foreach (var card in UnitCardsStorage.UnitsCardsNonCached.Where(static card => card.isEquipped))
            AddElement(card.characterType, card.cardLevel, card.cardRarity);
        addButton.Clicked += _ => AddElement(PlayerUnitType.None, -1, RarityType.None);
        closeButton.Clicked += _ => OnClosed?.Invoke(false);
        applyButton.Clicked += _ => Apply();
    }

    private void Apply()
    {
        if (infos.Count == 0)
            return;
        SaveManager.CardsSavedInfos = UnitCardsStorage.DefaultCardsSavedInfo;
        UnitCardsStorage.Clear();
        for (var place = 0; place < infos.Count; place++)
        {
            var row = infos[place];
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
