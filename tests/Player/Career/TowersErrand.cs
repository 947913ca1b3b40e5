namespace Player;

/// <summary>Makes towers better, the cheapest first, and gives them the skills that he has.</summary>
internal sealed class TowersErrand(Purse purse) : Errand(MenuPartType.Towers)
{
    public override Vector2? FindPress()
    {
        if (Scenes.Find<TowersMenuWindow>() is not { } window)
            return null;
        if (Scenes.Find<ChooseSkillWindow>() is { CreatedElements: var skills })
            return skills.Exists(static skill => skill.IsSelected) ? null : Reach(skills.Find(static skill => !skill.IsLocked)?.MainButton);
        var best = window.TowerUiCards.Where(card => !card.MainButton.IsLocked && Price(card) <= purse.Money).MinBy(Price);
        if (best is not null)
            return Reach(best.IsSelected ? window.UpgradeButton : best.MainButton);
        foreach (var place in (ReadOnlySpan<CustomButton>)[window.FirstAbilityButton, window.SecondAbilityButton])
        {
            if (IsMarked(place))
                return Reach(place);
        }
        return Reach(window.TowerUiCards.Find(static card => card.Node.GetBelow<AlertElement>()?.Icon == Icons.Burst)?.MainButton);
    }

    /// <summary>What no money can buy yet is beyond all prices.</summary>
    private static int Price(TowerUiCard card) =>
        TowersInfoManager.GetNextLevel(card.TowerUnitType) is { } next && next.cardsCount <= card.UpgradeCardsAmount ? next.moneyCount : int.MaxValue;
}
