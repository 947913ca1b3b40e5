namespace Player;

/// <summary>Lets the strongest fight, makes them better, merges whom nobody misses, and buys room for more.</summary>
internal sealed class SquadErrand(Purse purse) : Errand(MenuPartType.Squad)
{
    /// <summary>Who was opened to become better.</summary>
    private UnitCard? chosen;

    public override Vector2? FindPress()
    {
        if (MainMenuManager.Instance.GetMenuPartController<SquadMenuController>() is not { SquadMenuWindow: { } window } squad)
            return null;
        var cards = window.CardsPanel.AllCards;
        if (Scenes.Find<MergeWindow>() is { } merge)
            return CanSpareTwo(squad, cards) ? Reach(merge.MergeButton) ?? Reach(FindOneOfThree(merge.MergeCardsPanel)?.MainButton) : null;
        if (Scenes.Find<PlacingCardWindow>() is not null)
            return (FreePlace(squad) ?? PlaceOfWeakest(squad)) is { } goal ? Reach(goal.Node.Position) : null;
        if (Scenes.Find<CardInfoPopup>() is { } sheet)
            return chosen.Exists() && Price(chosen) <= purse.Money ? Reach(sheet.UpgradeButton) : null;
        return FindPlaceForSale(squad) ?? Reach(FindPromotion(squad, cards) ?? FindUpgrade(cards) ?? (CanSpareTwo(squad, cards) ? window.MergeButton : null));
    }

    private Vector2? FindPlaceForSale(SquadMenuController squad)
    {
        var place = squad.Field.Places.FirstOrDefault(static place => place.UnlockPlaceButton.IsShow);
        purse.IsPlaceForSale = place is not null;
        return place is { UnlockPlaceButton.IsLocked: false } ? Reach(place.UnlockPlaceButton.Node.Position) : null;
    }

    /// <summary>Somebody beside the squad who would make it stronger.</summary>
    private static CustomButton? FindPromotion(SquadMenuController squad, List<UnitCard> cards)
    {
        var best = cards.Where(static card => !card.IsEquipped).MaxBy(Power);
        if (best is null || FreePlace(squad) is null && Power(best) <= squad.EquippedUnits.Values.Min(Power))
            return null;
        return best.IsButtonsShowed ? best.EquipButton : best.MainButton;
    }

    /// <summary>The cheapest first.</summary>
    private CustomButton? FindUpgrade(List<UnitCard> cards)
    {
        chosen = cards.Where(static card => card.IsEquipped && Price(card) < int.MaxValue).MinBy(Price);
        purse.IsSavedFor = chosen is not null;
        return chosen is null || Price(chosen) > purse.Money ? null : chosen.IsButtonsShowed ? chosen.UpgradeButton : chosen.MainButton;
    }

    /// <summary>What no money can buy yet is beyond all prices.</summary>
    private static int Price(UnitCard card) =>
        card.NextCardLevelInfo is { } next && next.cardsCount <= card.UpgradeCardsAmount ? next.moneyCount : int.MaxValue;

    private static int Power(UnitCard card) => UnitCardsInfoManager.GetCombatPower(card.CharacterType, card.CardLevel, card.Rarity);

    private static CardVisualUnitPlace? FreePlace(SquadMenuController squad) =>
        squad.Field.Places.FirstOrDefault(static place => place is { IsLocked: false, IsEmpty: true });

    private static CardVisualUnitPlace? PlaceOfWeakest(SquadMenuController squad) =>
        squad.Field.GetPlaceByVisualUnit(squad.EquippedUnits.MinBy(static entry => Power(entry.Value)).Key);

    /// <summary>Three make one: all places must still be taken afterwards.</summary>
    private static bool CanSpareTwo(SquadMenuController squad, List<UnitCard> cards) =>
        cards.Count - 2 >= squad.Field.Places.Count(static place => !place.IsLocked) && UnitCardsStorage.UnitsCards.Exists(card =>
            MergeUtility.CanRise(card) && MergeUtility.IsOneOfThree(UnitCardsStorage.UnitsCards, card));

    private static MergeUnitCard? FindOneOfThree(MergeCardsPanel panel) => panel.MergeUnitCards.Find(card =>
        card.CardState == MergeUnitCard.MergeCardState.Available && MergeUtility.IsOneOfThree(panel.MergeUnitCards, card));
}
