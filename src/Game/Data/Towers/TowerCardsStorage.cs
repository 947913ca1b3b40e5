namespace Game;

/// <summary>The level and the cards of each kind of tower. Read once, and written back after each change.</summary>
public static class TowerCardsStorage
{
    private static Dictionary<TowerUnitType, TowerCardSavedInfo>? upgradedUnitInfos;

    static TowerCardsStorage() => Caches.AtClear(Clear);

    /// <summary>The kind and its new number of cards.</summary>
    public static event Action<TowerUnitType, int>? OnTowerCardsAdded;

    /// <summary>The player paid for its next level.</summary>
    public static event Action<TowerUnitType>? OnTowerUpgraded;

    /// <summary>The stored records themselves.</summary>
    public static Dictionary<TowerUnitType, TowerCardSavedInfo> TowerUnitInfos => upgradedUnitInfos ??= SaveManager.TowersInfo;

    public static Dictionary<TowerUnitType, TowerCardSavedInfo> TowersUnitInfosNonCached =>
        TowerUnitInfos.ToDictionary(entry => entry.Key, entry => entry.Value.GetCopy());

    /// <param name="isNeedSave">A kind without a record gets one. If not, what returns for it is forgotten.</param>
    public static TowerCardSavedInfo GetTowerCardInfo(TowerUnitType type, bool isNeedSave)
    {
        if (TowerUnitInfos.TryGetValue(type, out var info))
            return info;
        info = new TowerCardSavedInfo();
        if (isNeedSave)
        {
            TowerUnitInfos[type] = info;
            SaveCurrentTowersInfo();
        }
        return info;
    }

    public static void ChangeUpgradeLevel(TowerUnitType type, int newLevel)
    {
        GetTowerCardInfo(type, true).levelNumber = newLevel;
        SaveCurrentTowersInfo();
    }

    public static void TellOfUpgrade(TowerUnitType type) => OnTowerUpgraded?.Invoke(type);

    /// <param name="cardsCount">Below 0 for cards that are spent.</param>
    public static void AddCardsCount(TowerUnitType type, int cardsCount, string? placeForAnalytics)
    {
        var info = GetTowerCardInfo(type, true);
        info.cardsCount += cardsCount;
        TryLogTowerCards(type, cardsCount, placeForAnalytics);
        SaveCurrentTowersInfo();
        OnTowerCardsAdded?.Invoke(type, info.cardsCount);
    }

    public static void SaveCurrentTowersInfo() => SaveManager.TowersInfo = TowerUnitInfos;

    public static void TryLogTowerCards(TowerUnitType type, int amount, string? place)
    {
        if (amount != 0 && !place.IsNullOrEmpty())
            AnalyticsManager.TrackTowerUnitsCards(type, amount, amount > 0, place);
    }

    /// <summary>The next question reads the store again.</summary>
    public static void Clear() => upgradedUnitInfos = null;
}
