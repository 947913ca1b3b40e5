namespace Content;

/// <summary>The merge itself. All of it happens in one frame, so that no save holds a part of it.</summary>
public sealed partial class MergeController
{
    private const string Place = "merge_window";

    /// <summary>Of the next rarity, as good as the best of the three, on the field if any of them is.</summary>
    private static CardSavedInfo ResultOf(CardSavedInfo main, IEnumerable<CardSavedInfo?> extras)
    {
        var result = main.GetCopy();
        result.cardRarity = MergeUtility.GetNextRarity(main.characterType, main.cardRarity);
        foreach (var extra in extras)
        {
            if (extra is null)
                continue;
            result.cardLevel = Math.Max(result.cardLevel, extra.cardLevel);
            if (result.isEquipped || !extra.isEquipped)
                continue;
            result.isEquipped = true;
            result.fieldPlaceIndex = extra.fieldPlaceIndex;
        }
        return result;
    }

    private static BaseSkillSettings? SkillOf(CardSavedInfo card) =>
        card.CommonUnitCardData?.SkillsByRarity.GetValueOrDefault(card.cardRarity)?.skillSettings.FirstOrDefault();

    /// <summary>What two of the cards have cost comes back; the level of the best one lives on.</summary>
    private static (int Cards, int Money) RefundOf(List<CardSavedInfo> merged)
    {
        try
        {
            var values = merged.Where(card => card != merged.MaxBy(static card => card.cardLevel)).Select(SprayUtility.Convert).ToArray();
            return (values.Sum(static value => value.upgradeCardsNeeded), values.Sum(static value => value.upgradePrice));
        }
        catch (InvalidOperationException error)
        {
            CustomDebug.LogError(error.Message);
            return (0, 0);
        }
    }

    private void MergeWindow_OnMergeButtonClicked()
    {
        if (mergeMainCard is not { } main || mergeExtraCards.Contains(null))
            return;
        var merged = new List<CardSavedInfo>([.. mergeExtraCards!, main]);
        var result = ResultOf(main, mergeExtraCards);
        var refund = RefundOf(merged);
        foreach (var card in merged)
        {
            if (card.isEquipped)
                OnMergedUnitUnequipped?.Invoke(card);
            UnitCardsStorage.RemoveCardSavedInfo(card.key, true, Place);
            Panel.RemoveUnitCard(card.key);
        }
        UnitCardsStorage.AddUnitCard(result, true, Place);
        UnitCardsStorage.AddUpgradeCards(result.characterType, refund.Cards, Place, true);
        CurrencyManager.AddCurrency(CurrencyType.Money, refund.Money, AddingType.PrefsAndUi, Place);
        PlexaController.TrackEvent("merge_squad", result.cardLevel, 0, result.characterType.ToSnakeCase(), QanJson.ToJson(
            merged.ConvertAll(static card => new MergeInfoForAnalytic(card.characterType, card.cardLevel, card.cardRarity))));
        if (result.cardRarity != MergeUtility.GetMaxRarityTypeForType(result.characterType))
            Panel.CreateUnitCard(result);
        RemoveMainCard();
        if (SkillOf(result) is { } skill)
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
