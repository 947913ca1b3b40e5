namespace Game;

/// <summary>What each star of a tower costs, and what it changes. It stands on the tower's build spot.</summary>
public abstract class DefenceUnitUpgrades : Component
{
    /// <summary>The tower; it may be dead and gone.</summary>
    protected BaseUnit? spawnedUnit;

    public event Action? OnUpgraded;

    /// <summary>Stars that can be had, the first one included.</summary>
    public abstract int UpgradesCount { get; }

    public abstract void Initialize(TowerUnitType unitType);

    /// <summary>A new tower gets its first star.</summary>
    public virtual void UnitSpawned(BaseUnit unit) => spawnedUnit = unit;

    /// <param name="upgradeIndex">0 is the first star</param>
    /// <param name="isByInitialize">a save brings it back: nobody is told</param>
    public abstract void UpgradeUnit(int upgradeIndex, bool isByInitialize);

    /// <summary>What one piece of currency is worth at the beginning of a payment; 0 for a star that there is not.</summary>
    public abstract int GetStackAmountByUpgrade(int upgradeIndex);

    /// <summary>0 for a star that there is not.</summary>
    public abstract int GetUpgradePrice(int upgradeIndex);

    /// <summary>What a star would change about the tower that stands.</summary>
    public abstract List<ChangedUnitParameter> GetChangedUnitParameters(int starIndex);

    /// <summary>Whatever only the last star brings.</summary>
    public abstract void ExclusiveUpgradeUnit();

    /// <summary>What the menu shows of a tower, for so many stars and a level of its card.</summary>
    /// <param name="isLastUpgrade">the card has no further level</param>
    public abstract Dictionary<CharacterParameterType, float> GetAllParameters(
        int starsCount, int upgradeLevelNumber, UpgradedTowerController upgradedTowerController, out bool isLastUpgrade);

    public virtual int GetCurrentCombatPower(TowerUnitType towerUnitType, int upgradeLevelNumber) =>
        GetCombatPowerBySkillsCount(towerUnitType, upgradeLevelNumber, TowersInfoManager.GetTowerSkills(towerUnitType).Count);

    /// <summary>-1 for a level that has no row.</summary>
    public virtual int GetCombatPowerBySkillsCount(TowerUnitType towerUnitType, int upgradeLevelNumber, int skillsCount) =>
        TowersInfoManager.GetCardLevelInfo(towerUnitType, upgradeLevelNumber) is { } row
            ? (int)(row.combatPower * AbTestController.TowerRemoteInfo.GetCpFactorBySkillsCount(skillsCount)) : -1;

    protected virtual void OnUnitUpgraded() => OnUpgraded?.Invoke();
}
