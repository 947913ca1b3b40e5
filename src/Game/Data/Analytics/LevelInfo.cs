namespace Game;

/// <summary>All about a level and its player, as reports of levels carry it.</summary>
public sealed class LevelInfo
{
    public List<SquadInfo> squadComposition = [];
    public List<TowerInfo> towersComposition = [];
    public List<TowerSkillInfo> skillComposition = [];
    public int reviveCount;
    public int reviveAfterBaseDestroyCount;

    /// <summary>The squad's share of all damage.</summary>
    public double unitsDamagePercent;
    public int startedWavesCount;
    public int endedWavesCount;
    public int squadPersonDiedCount;
    public int allSquadDiedCount;
    public int towerUpgradesCount;
    public int baseRestoreHeathCount;
    public int rescueBombUsageCount;
    public int defenceObstacleBuildCount;
    public float levelGameplayTime;
    public float outOfWaveGameplayTime;
    public int vehicleUsageCount;
    public int outOfBaseOpenedChestsCount;
    public int rewardedSteelChestsWatchedCount;
    public int fullUpgradeTowersCount;
    public float towersHealthPercent;
    public int receivedMoneyCount;
    public int receivedGoldCount;
    public int receivedAdsGoldCount;
    public int receivedSilverCount;
    public int sessionsCount;
    public int towerResourceBroughtCount;

    /// <summary>Only in reports of a loss.</summary>
    public string? levelFailType;
    public float dynamicCoefficientIndex;
    public int attemptsAmount;
    public int openedGoldChestsCount;
    public int soldierCp;
    public int unchangedSoldierCp;
    public int towersCp;
    public int unchangedTowersCp;
    public int playerCp;
    public int levelCp;
    public int generalCp;
    public int frameRate;
    public int graphicsHighQuality;
    public int fpsDropsCount;
    public int addedCombatPower;
}
