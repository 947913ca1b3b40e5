namespace Game;

/// <summary>The ladder of rarities that soldiers of one kind climb when three of them are merged.</summary>
public static class MergeUtility
{
    /// <summary>The top stays the top. Whoever is not on the ladder yet comes to its first step.</summary>
    public static RarityType GetNextRarity(PlayerUnitType type, RarityType currentRarityType)
    {
        var ladder = LadderOf(type);
        return ladder.GetAt(Math.Min(ladder.IndexOf(currentRarityType) + 1, ladder.Count - 1)).Key;
    }

    public static RarityType GetMaxRarityTypeForType(PlayerUnitType type) => LadderOf(type).GetAt(LadderOf(type).Count - 1).Key;

    public static bool CanRise(CardSavedInfo card) =>
        card.characterType != PlayerUnitType.None && card.cardRarity != GetMaxRarityTypeForType(card.characterType);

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
