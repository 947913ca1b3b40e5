namespace Game;

/// <summary>Saved and sent as its number: never renumber, never fill a gap.</summary>
public enum TaskType
{
    None = 0,
    GameEntry = 1,
    LevelPlay = 2,
    LevelVictory = 3,
    ChestOpen = 4,
    GainCurrency = 5,
    EnemyKill = 6,
    DamageEnemy = 7,
    VehicleKill = 8,
    BuildLevelTower = 9,
    OpenPackage = 10,
    MergeCharacter = 11,
    UpgradeCharacter = 12,
    UpgradeTower = 13,
    UpgradeLevelTower = 14,
    KillEnemiesByCharacter = 15,
    DamageByTower = 16,
    SpendCurrency = 17,
    WatchReward = 19,
    IdleQuickReward = 21,
    IdleReward = 22,
    LevelReward = 23,
    RewardVehicle = 24,
    ModeLaunch = 25,
}
