namespace Content;

/// <summary>Gives soldier cards up for what they are worth, while the squad's screen is open.</summary>
public sealed class SprayingController
{
    private CardsPanel? cardsPanel;
    private SprayingInfoPopUp? sprayingInfoPopUp;
    private CardInfoPopup? connectedCardInfoPopup;

    /// <summary>This card takes the place of the last soldier on the field.</summary>
    public event Action<UnitCard>? OnUnitCardReplaced;

    /// <summary>A soldier leaves the field. His card is still stored.</summary>
    public event Action<UnitCard>? OnUnitCardRemoved;

    public void Initialize(CardsPanel cardsPanel)
    {
        if (this.cardsPanel is not null)
            return;
        this.cardsPanel = cardsPanel;
        CardInfoPopup.OnSprayInfoClicked += CardInfoPopup_OnSprayInfoClicked;
        SprayingInfoPopUp.OnSprayClicked += SprayingInfoPopUp_OnSprayClicked;
    }

    public void Release()
    {
        cardsPanel = null;
        CardInfoPopup.OnSprayInfoClicked -= CardInfoPopup_OnSprayInfoClicked;
        SprayingInfoPopUp.OnSprayClicked -= SprayingInfoPopUp_OnSprayClicked;
    }

    private void CardInfoPopup_OnSprayInfoClicked(CardInfoPopup cardInfoPopup, UnitCard unitCard)
    {
        sprayingInfoPopUp = cardsPanel!.CreateSprayingInfoPopup(SprayUtility.Convert(unitCard));
        connectedCardInfoPopup = cardInfoPopup;
    }

    private void SprayingInfoPopUp_OnSprayClicked(SprayUnitCard value)
    {
        var cards = cardsPanel!.AllCards;
        sprayingInfoPopUp?.Hide();
        if (cards.Count < 2)
            return;
        connectedCardInfoPopup?.Hide();
        if (cards.Find(card => card.SavedCardKey == value.savedCardKey) is not { } given || UnitCardsStorage.GetCardSavedInfo(value.savedCardKey) is null)
            return;
        if (given.IsEquipped)
            ClearPlace(given, cards);
        UnitCardsStorage.RemoveCardSavedInfo(value.savedCardKey, true, "salvage_window");
        cardsPanel.RemoveUnitCard(given);
        CurrencyManager.AddCurrency(CurrencyType.Money, value.upgradePrice, AddingType.PrefsAndUi, "salvage_window");
        UnitCardsStorage.AddUpgradeCards(value.characterType, value.upgradeCardsNeeded, "salvage_window", true);
    }

    /// <summary>There is always somebody on the field.</summary>
    private void ClearPlace(UnitCard given, List<UnitCard> cards)
    {
        if (cards.Count(static card => card.IsEquipped) > 1)
        {
            OnUnitCardRemoved?.Invoke(given);
            return;
        }
        var replacement = cards[1] == given ? cards[0] : cards[1];
        var left = UnitCardsStorage.GetCardSavedInfo(given.SavedCardKey)!;
        var next = UnitCardsStorage.GetCardSavedInfo(replacement.SavedCardKey)!;
        next.fieldPlaceIndex = left.fieldPlaceIndex;
        next.isEquipped = true;
        UnitCardsStorage.SetNewCardSavedInfo(next);
        OnUnitCardReplaced?.Invoke(replacement);
    }
}
