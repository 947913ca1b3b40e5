namespace Game;

/// <summary>One number for the strength of the squad and the towers.</summary>
public static class CombatPowerUtility
{
    public static bool IsCombatPowerAvailable =>
        Settings.isCombatPowerAvailable && ProgressManager.CurrentLevelNumber >= Settings.combatPowerAvailableLevel;

    private static CombatPowerRemoteInfo Settings => AbTestController.CombatPowerRemoteInfo;

    public static int GetTotalCombatPower() => GetTowersCombatPower() + GetSoldiersCombatPower();

    public static int GetSoldiersCombatPower() => (Settings.unitsCombatPowerPercent * GetUnchangedSoldiersCombatPower()).ToInt();

    public static int GetUnchangedSoldiersCombatPower()
    {
        var power = 0;
        foreach (var card in UnitCardsStorage.UnitsCards)
        {
            if (card.isEquipped)
                power += UnitCardsInfoManager.GetCombatPower(card.characterType, card.cardLevel, card.cardRarity);
        }
        return power;
    }

    public static int GetTowersCombatPower() => (Settings.towersCombatPowerPercent * GetUnchangedTowersCombatPower()).ToInt();

    /// <summary>Of the towers that the current level offers and the player has met.</summary>
    public static float GetUnchangedTowersCombatPower() => TowersInfoManager.AreUpgradesOpen ? LevelTowers.Where(IsOpened).Sum(GetTowerCombatPower) : 0;

    /// <summary>Of all towers that the player has met.</summary>
    public static int GetAllTowersCp() => (int)(Settings.towersCombatPowerPercent * TowersInfoManager.GetOpenedTowers().Sum(GetTowerCombatPower));

    public static int GetGeneralCp() => GetSoldiersCombatPower() + GetAllTowersCp();

    public static int GetTowerCombatPower(TowerUnitType type) => Upgrades(type).GetCurrentCombatPower(type, LevelNumber(type));

    public static int GetTowerCombatPowerBySkillsCount(TowerUnitType type, int skillsCount) =>
        Upgrades(type).GetCombatPowerBySkillsCount(type, LevelNumber(type), skillsCount);

    public static T GetCombatPowerCoefficientOrDefault<T>(List<T>? list, Predicate<T> predicate) where T : class, new() => list?.Find(predicate) ?? new T();

    public static List<TowerUnitType> LevelTowers => LevelsInfo.Instance?.GetUnitTypesByLevel(LevelsSequence.GetCurrentLevelPath()) ?? [];

    public static bool IsOpened(TowerUnitType type) => TowersInfoManager.IsTowerUnitOpened(type, out _);

    private static int LevelNumber(TowerUnitType type) => TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber;

    private static DefenceUnitUpgrades Upgrades(TowerUnitType type) =>
        CommonObjectsData.GetUpgradedUnitData(type).UpgradedTowerController.Authored.defenceUnitUpgrades;
}
