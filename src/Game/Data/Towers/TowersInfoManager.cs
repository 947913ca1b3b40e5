namespace Game;

/// <summary>Which towers the campaign offers, and from which level on; what their cards cost, and the skills that they have.</summary>
public static class TowersInfoManager
{
    private static Dictionary<TowerUnitType, int>? towersByLocationNumber;
    private static Dictionary<int, List<TowerUnitType>>? locationIndexToTowerType;

    /// <summary>An older version may have offered a kind earlier than this one does: whoever has it keeps it.</summary>
    private static HashSet<TowerUnitType>? ownedBefore;

    static TowersInfoManager() => Caches.AtClear(static () => (towersByLocationNumber, locationIndexToTowerType, ownedBefore) = (null, null, null));

    /// <summary>The index of the first level that offers a kind.</summary>
    public static Dictionary<TowerUnitType, int> TowersByLocationNumber => towersByLocationNumber ??= FindFirstLevels();

    /// <summary>The kinds that are new in a level, by its index.</summary>
    public static Dictionary<int, List<TowerUnitType>> LocationIndexToTowerType =>
        locationIndexToTowerType ??= TowersByLocationNumber
            .GroupBy(static tower => tower.Value, static tower => tower.Key).ToDictionary(static level => level.Key, Enumerable.ToList);

    /// <summary>The player can improve towers between levels. Below 0 he never can.</summary>
    public static bool AreUpgradesOpen => AbTestController.TowerUpgradeAvailableLevel is >= 0 and var level && ProgressManager.CurrentLevelNumber >= level;

    public static List<TowerUnitType> AllAvailableTowersNonCached => [.. TowersByLocationNumber.Keys];

    /// <summary>A kind that no level of the campaign offers counts as closed, at level −1.</summary>
    public static bool IsTowerUnitOpened(TowerUnitType towerUnitType, out int locationNumberForOpening)
    {
        if (!TowersByLocationNumber.TryGetValue(towerUnitType, out locationNumberForOpening))
            locationNumberForOpening = -1;
        return locationNumberForOpening >= 0 && (locationNumberForOpening < ProgressManager.CurrentLevelNumber || IsOwned(towerUnitType));
    }

    private static bool IsOwned(TowerUnitType type)
    {
        ownedBefore ??=
        [
            .. SaveManager.WatchedTowers,
            .. TowerCardsStorage.TowerUnitInfos.Where(static card => card.Value.cardsCount > 0).Select(static card => card.Key),
        ];
        return ownedBefore.Contains(type);
    }

    public static List<TowerUnitType> GetOpenedTowers() => AllAvailableTowersNonCached.FindAll(static type => IsTowerUnitOpened(type, out _));

    public static List<TowerUnitType>? GetOpenTowersOnLevelIndex(int level) => LocationIndexToTowerType.GetValueOrDefault(level);

    public static CardLevelInfo? GetCardLevelInfo(TowerUnitType towerUnitType, int cardLevel) => FindUpgrades(towerUnitType) is { } own
        ? own.OverridenCardLevelsInfoDict.GetValueOrDefault(cardLevel) ?? AbTestController.TowerRemoteInfo.CardLevelsInfoDict.GetValueOrDefault(cardLevel)
        : null;

    /// <summary>The kind's card has no further level.</summary>
    public static bool IsMaxUpgrades(TowerUnitType towerUnitType) =>
        TowerCardsStorage.GetTowerCardInfo(towerUnitType, false).levelNumber >= (FindUpgrades(towerUnitType)?.upgradeMultipliers.Count ?? 0);

    /// <summary>What the level after the present one costs; null after the last one.</summary>
    public static CardLevelInfo? GetNextLevel(TowerUnitType type) =>
        IsMaxUpgrades(type) ? null : GetCardLevelInfo(type, TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber + 1);

    /// <summary>There is a next level, and the player can pay for it.</summary>
    public static bool CanUpgrade(TowerUnitType type) => GetNextLevel(type)?.IsAffordable(TowerCardsStorage.GetTowerCardInfo(type, false).cardsCount) == true;

    /// <summary>The player has it, and it can become better now.</summary>
    public static bool CanUpgradeOpened(TowerUnitType type) => IsTowerUnitOpened(type, out _) && CanUpgrade(type);

    /// <summary>One of those that the player has can become better now.</summary>
    public static bool CanUpgradeAny()
    {
        if (!AreUpgradesOpen)
            return false;
        foreach (var type in TowerCardsStorage.TowerUnitInfos.Keys)
        {
            if (CanUpgradeOpened(type))
                return true;
        }
        return false;
    }

    /// <summary>One on both slots comes twice. What a save names and the game no longer has is left out.</summary>
    public static List<BaseSkillSettings> GetTowerSkills(TowerUnitType towerUnitType) => TowerSkillsStorage.GetAllAbilityForTower(towerUnitType)
        .Select(static key => TowersSkills.Instance?.GetAbilityByKey(key)).OfType<BaseSkillSettings>().ToList();

    public static TowerUpgrades? FindUpgrades(TowerUnitType type) =>
        AbTestController.TowerRemoteInfo.towerUpgradesList.Find(type, static (upgrades, type) => upgrades.towerUnitType == type);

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
