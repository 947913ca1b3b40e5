namespace Content;

/// <summary>Says that three soldiers of a kind can be merged: on the way to the merge, and there on each of them.</summary>
public sealed class SquadMergeNotificationState(NotificationInfo info, SharedNotificationInfo sharedInfo) : NotificationState(info, sharedInfo)
{
    public override bool IsAnyAvailable()
    {
        var cards = UnitCardsStorage.UnitsCards;
        foreach (var card in cards)
        {
            if (MergeUtility.CanRise(card) && MergeUtility.IsOneOfThree(cards, card))
                return true;
        }
        return false;
    }

    protected override void UpdateAlerts()
    {
        if (FindPart<SquadMenuController>() is not { SquadMenuWindow: { } window } squad)
            return;
        Mark(window.MergeButton.Node, IsAnyAvailable());
        if (squad.MergeController.MergeCardsPanel is not { MergeUnitCards: var cards })
            return;
        foreach (var card in cards)
            Mark(card.Node, card.CardState == MergeUnitCard.MergeCardState.Available && MergeUtility.IsOneOfThree(cards, card));
    }
}
