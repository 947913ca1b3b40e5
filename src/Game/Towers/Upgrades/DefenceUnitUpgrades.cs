namespace Game;

public class DefenceUnitUpgrades : Component
{
    public virtual int GetCurrentCombatPower(TowerUnitType towerUnitType, int upgradeLevelNumber) =>
        GetCombatPowerBySkillsCount(towerUnitType, upgradeLevelNumber, TowerSkillsStorage.GetAllAbilityForTower(towerUnitType).Count);

    /// <summary>-1 for a level that has no row.</summary>
    public virtual int GetCombatPowerBySkillsCount(TowerUnitType towerUnitType, int upgradeLevelNumber, int skillsCount) =>
        TowersInfoManager.GetCardLevelInfo(towerUnitType, upgradeLevelNumber) is { } row
            ? (int)(row.combatPower * AbTestController.TowerRemoteInfo.GetCpFactorBySkillsCount(skillsCount)) : -1;
}
