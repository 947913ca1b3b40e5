namespace Content;

/// <summary>The merge itself. All of it happens in one frame, so that no save holds a part of it.</summary>
public sealed partial class MergeController
{
    private const string Place = "merge_window";

    private void MergeWindow_OnMergeButtonClicked()
    {
        if (mergeMainCard is not { } main || mergeExtraCards.Contains(null))
            return;
        var merged = new List<CardSavedInfo>([.. mergeExtraCards!, main]);
        var result = MergeUtility.ResultOf(main, mergeExtraCards);
        var refund = MergeUtility.RefundOf(merged);
        foreach (var card in merged)
        {
            if (card.isEquipped)
                OnMergedUnitUnequipped?.Invoke(card);
            UnitCardsStorage.RemoveCardSavedInfo(card.key, true, Place);
            Panel.RemoveUnitCard(card.key);
        }
        UnitCardsStorage.AddUnitCard(result, true, Place);
        if (result.isEquipped)
            OnMergedUnitEquipped?.Invoke(result);
        UnitCardsStorage.AddUpgradeCards(result.characterType, refund.Cards, Place, true);
        CurrencyManager.AddCurrency(CurrencyType.Money, refund.Money, AddingType.PrefsAndUi, Place);
        PlexaController.TrackEvent("merge_squad", result.cardLevel, 0, result.characterType.ToSnakeCase(), QanJson.ToJson(
            merged.ConvertAll(static card => new MergeInfoForAnalytic(card.characterType, card.cardLevel, card.cardRarity))));
        if (result.cardRarity != MergeUtility.GetMaxRarityTypeForType(result.characterType))
            Panel.CreateUnitCard(result);
        RemoveMainCard();
        if (MergeUtility.SkillOf(result) is { } skill)
            WindowManager.Instance.ShowWindow(WindowType.SuccessMerge, new MergeSuccessWindowInfo
            {
                card = result, mergedRarity = main.cardRarity, spryingCardsCount = refund.Cards, spryingMoneyCount = refund.Money, skillSettings = skill,
            });
        UnitCardsStorage.TellOfMerge(main);
    }

    /// <summary>One of the cards that were merged, for the report about it.</summary>
    private sealed class MergeInfoForAnalytic(PlayerUnitType type, int levelNumber, RarityType rarityType)
    {
        public PlayerUnitType type = type;
        public int levelNumber = levelNumber;
        public RarityType rarityType = rarityType;
    }
}
