namespace Content.MetaTutorial;

/// <summary>Something about one of the soldiers' cards: first the card itself is pressed, then one of the keys that come out of it.</summary>
public abstract class DealWithCardState(int cardIndex) : BaseState
{
    public override bool IsGoalReached => Squad is { SquadMenuWindow: not null } && (UnitCard is null || IsDealtWith(UnitCard));

    public override HighlightArea? Target => UnitCard is { } card && CardsPanel is { } panel ? FindTarget(card, panel) : null;

    protected SquadMenuController? Squad => Menu.GetMenuPartController<SquadMenuController>();

    protected CardsPanel? CardsPanel => Squad?.SquadMenuWindow?.CardsPanel;

    protected UnitCard? UnitCard => Squad?.GetUnitCardByIndex(cardIndex);

    public override void ExitState()
    {
        if (CardsPanel is not { } panel)
            return;
        panel.ShouldBlockScroll = false;
        panel.ScrollRect.Position = 1;
    }

    protected abstract bool IsDealtWith(UnitCard card);

    protected abstract CustomButton KeyOf(UnitCard card);

    protected virtual HighlightArea? FindTarget(UnitCard card, CardsPanel panel)
    {
        if (!IsInSight)
        {
            IsInSight = true;
            panel.ScrollToCard(card, () => panel.ShouldBlockScroll = true);
        }
        return HighlightArea.Of(card.IsButtonsShowed ? KeyOf(card) : card.MainButton);
    }
}
