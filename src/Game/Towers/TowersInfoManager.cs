namespace Game;

/// <summary>Which towers the campaign offers, and from which level on.</summary>
public static class TowersInfoManager
{
    private static Dictionary<TowerUnitType, int>? towersByLocationNumber;

    static TowersInfoManager() => Caches.AtClear(static () => towersByLocationNumber = null);

    /// <summary>The index of the first level that offers a kind.</summary>
    public static Dictionary<TowerUnitType, int> TowersByLocationNumber => towersByLocationNumber ??= FindFirstLevels();

    /// <summary>A kind that no level of the campaign offers counts as closed.</summary>
    public static bool IsTowerUnitOpened(TowerUnitType towerUnitType, out int locationNumberForOpening) =>
        TowersByLocationNumber.TryGetValue(towerUnitType, out locationNumberForOpening) && locationNumberForOpening < ProgressManager.CurrentLevelNumber;

    public static List<TowerUnitType> GetOpenedTowers() => TowersByLocationNumber.Keys.Where(type => IsTowerUnitOpened(type, out _)).ToList();

    public static CardLevelInfo? GetCardLevelInfo(TowerUnitType towerUnitType, int cardLevel)
    {
        var towers = AbTestController.TowerRemoteInfo;
        if (towers.towerUpgradesList.Find(upgrades => upgrades.towerUnitType == towerUnitType) is not { } own)
            return null;
        return own.OverridenCardLevelsInfoDict.GetValueOrDefault(cardLevel) ?? towers.CardLevelsInfoDict.GetValueOrDefault(cardLevel);
    }

    private static Dictionary<TowerUnitType, int> FindFirstLevels()
    {
        var first = new Dictionary<TowerUnitType, int>();
        for (var i = 0; i < LevelsSequence.LevelsCount; i++)
        {
            foreach (var type in LevelsInfo.Instance?.GetUnitTypesByLevel(LevelsSequence.GetPathByLevelIndex(i, out _)) ?? [])
                first.TryAdd(type, i);
        }
        return first;
    }
}
