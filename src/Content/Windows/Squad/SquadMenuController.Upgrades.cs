namespace Content;

/// <summary>Soldiers who become better.</summary>
public sealed partial class SquadMenuController
{
    /// <summary>Seconds from one level to the next, as a soldier on the field goes through them.</summary>
    private const float DelayBetweenUpgrades = 0.2f;

    /// <summary>Whoever cannot pay gets nothing, whatever his buttons say.</summary>
    private void CardInfoPopup_OnUpgradeButtonClicked(UnitCard card)
    {
        if (card.NextCardLevelInfo is not { } next || !UnitCardsInfoManager.CanUpgrade(card.CharacterType, card.CardLevel))
            return;
        Store(card, static saved => saved.cardLevel++);
        UnitCardsStorage.AddUpgradeCards(card.CharacterType, -next.cardsCount, "squad_upgrade", true);
        PlexaController.TrackEvent("squad_upgrade", card.CardLevel, card.CardLevel + 1, card.CharacterType.ToSnakeCase(), "");
        CurrencyManager.RemoveCurrency(CurrencyType.Money, next.moneyCount, AddingType.PrefsAndUi, "squad_upgrade");
        card.Upgrade();
        UnitCardsStorage.TellOfUpgrade(card.CharacterType);
        SquadMenuWindow?.CardsPanel.SortCardsByDescending();
        ShowCombatPower();
    }

    private void CardInfoPopup_OnClosed(UnitCard card, int startLevel, int upgradesCount)
    {
        if (upgradesCount > 0 && UnitOf(card.SavedCardKey) is { } unit)
            Run(UpgradeUnitVisual(unit, startLevel, upgradesCount));
    }

    /// <summary>One after the other, so that the player sees each.</summary>
    private IEnumerator<Wait> UpgradeUnitVisual(CardVisualUnit unit, int startLevel, int upgradesCount)
    {
        for (var i = 1; i <= upgradesCount; i++)
        {
            yield return Wait.Seconds(DelayBetweenUpgrades);
            if (!unit.Exists())
                yield break;
            unit.UpgradeApplied(startLevel + i, isWithEffect: true);
        }
    }
}
