namespace Game;

public static class MergeUtility
{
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
}
