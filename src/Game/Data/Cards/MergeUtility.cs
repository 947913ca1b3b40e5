namespace Game;

/// <summary>The ladder of rarities that soldiers of one kind climb when three of them are merged, and what comes of a merge.</summary>
public static class MergeUtility
{
    public const int CARDS_COUNT_FOR_MERGE = 3;

    /// <summary>The top stays the top. Whoever is not on the ladder yet comes to its first step.</summary>
    public static RarityType GetNextRarity(PlayerUnitType type, RarityType currentRarityType)
    {
        var ladder = LadderOf(type);
        return ladder.GetAt(Math.Min(ladder.IndexOf(currentRarityType) + 1, ladder.Count - 1)).Key;
    }

    public static RarityType GetMaxRarityTypeForType(PlayerUnitType type) => LadderOf(type).GetAt(LadderOf(type).Count - 1).Key;

    public static bool CanRise(CardSavedInfo card) =>
        card.characterType != PlayerUnitType.None && card.cardRarity != GetMaxRarityTypeForType(card.characterType);

    /// <summary>There are enough soldiers like him.</summary>
    public static bool IsOneOfThree<T>(List<T> cards, T like) where T : ISprayable
    {
        var count = 0;
        foreach (var card in cards)
        {
            if (card.CharacterType == like.CharacterType && card.Rarity == like.Rarity)
                count++;
        }
        return count >= CARDS_COUNT_FOR_MERGE;
    }

    /// <summary>Of the next rarity, as good as the best of the three, on the field if any of them is.</summary>
    public static CardSavedInfo ResultOf(CardSavedInfo main, IEnumerable<CardSavedInfo?> extras)
    {
        var result = main.GetCopy();
        result.cardRarity = GetNextRarity(main.characterType, main.cardRarity);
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

    /// <summary>The one that came with his present rarity.</summary>
    public static BaseSkillSettings? SkillOf(CardSavedInfo card) =>
        card.CommonUnitCardData?.SkillsByRarity.GetValueOrDefault(card.cardRarity)?.skillSettings.FirstOrDefault();

    /// <summary>What two of the cards have cost comes back; the level of the best one lives on.</summary>
    public static (int Cards, int Money) RefundOf(List<CardSavedInfo> merged)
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

    /// <summary>The entries up to a rarity; none when it is not among them.</summary>
    public static List<RarityType> GetAllBefore(IEnumerable<RarityType> array, RarityType rarityType, bool includeLast)
    {
        var before = new List<RarityType>();
        foreach (var rarity in array)
        {
            if (rarity == rarityType)
            {
                if (includeLast)
                    before.Add(rarity);
                return before;
            }
            before.Add(rarity);
        }
        return [];
    }

    private static OrderedDictionary<RarityType, SkillData> LadderOf(PlayerUnitType type) => CommonObjectsData.GetUnitCardData(type)!.SkillsByRarity;
}
