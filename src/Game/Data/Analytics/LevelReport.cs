namespace Game;

/// <summary>Gathers a <see cref="LevelInfo"/> from the saves.</summary>
internal static class LevelReport
{
    public static LevelInfo Make(SaveBaseLevel level)
    {
        var save = SaveManager.GetLevelSavedInfo(level.levelModeType);
        var running = LevelManager.CurrentLevelSavedInfo;
        var mode = ModesUtility.CurrentMode;
        var earnings = LevelManager.LevelInProgress.Earnings;
        var towers = running is null ? [] : level.UpgradedDefenceUnits.ConvertAll(spot => spot.upgradedUnitType);
        return new LevelInfo
        {
            squadComposition = UnitCardsStorage.UnitsCards.FindAll(card => card.isEquipped).ConvertAll(Describe),
            towersComposition = towers.ConvertAll(Describe),
            skillComposition = towers.SelectMany(DescribeSkills).ToList(),
            reviveCount = running?.reviveCount ?? 0,
            reviveAfterBaseDestroyCount = save.reviveAfterBaseDestroyCount,
            unitsDamagePercent = SquadDamagePercent(mode),
            startedWavesCount = save.startedWavesCount,
            endedWavesCount = save.endedWavesCount,
            squadPersonDiedCount = save.squadPersonDiedCount,
            allSquadDiedCount = save.allSquadDiedCount,
            towerUpgradesCount = save.towerUpgradesCount,
            baseRestoreHeathCount = save.baseRestoreHeathCount,
            rescueBombUsageCount = save.rescueBombUsageCount,
            defenceObstacleBuildCount = save.defenceObstacleBuildCount,
            levelGameplayTime = save.levelGameplayTime.ToInt(),
            outOfWaveGameplayTime = save.outOfWaveGameplayTime.ToInt(),
            vehicleUsageCount = save.vehicleUsageCount,
            outOfBaseOpenedChestsCount = save.outOfBaseOpenedChestsCount,
            rewardedSteelChestsWatchedCount = save.rewardedSteelChestsWatchedCount,
            fullUpgradeTowersCount = save.fullUpgradeTowersCount,
            towersHealthPercent = save.towerHealthPercent,
            receivedMoneyCount = earnings[CurrencyType.Money],
            receivedGoldCount = earnings.FreeGold,
            receivedAdsGoldCount = earnings.goldByAds,
            receivedSilverCount = Stored(CurrencyType.Steel),
            sessionsCount = SaveManager.LevelSessionsCount,
            towerResourceBroughtCount = save.towerResourceBroughtCount,
            dynamicCoefficientIndex = SaveManager.SavedLevelFinishRange,
            attemptsAmount = save.attemptsCount,
            openedGoldChestsCount = save.collectedLevelGoldChests?.Count ?? 0,
            soldierCp = CombatPowerUtility.GetSoldiersCombatPower(),
            unchangedSoldierCp = CombatPowerUtility.GetUnchangedSoldiersCombatPower(),
            towersCp = CombatPowerUtility.GetTowersCombatPower(),
            unchangedTowersCp = (int)CombatPowerUtility.GetUnchangedTowersCombatPower(),
            playerCp = CombatPowerUtility.GetTotalCombatPower(),
            levelCp = LevelsSequence.GetCurrentLevelCombatPower(),
            generalCp = CombatPowerUtility.GetGeneralCp(),
            frameRate = SaveManager.FrameRate,
            graphicsHighQuality = SaveManager.QualitySettingLevelType == QualityLevelType.High ? 1 : 0,
            fpsDropsCount = SaveManager.LevelFpsDropsCount,
            addedCombatPower = SaveManager.AddedCombatPower,
        };
    }

    private static int Stored(CurrencyType type) => CurrencyManager.GetCurrency(type, AddingType.Prefs);

    private static SquadInfo Describe(CardSavedInfo card) => new()
    {
        characterType = card.characterType.ToSnakeCase(),
        rarityType = card.cardRarity.ToSnakeCase(),
        soldierLevel = card.cardLevel,
    };

    private static TowerInfo Describe(TowerUnitType type) => new()
    {
        towerType = type.ToSnakeCase(),
        towerLevel = TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber,
    };

    private static IEnumerable<TowerSkillInfo> DescribeSkills(TowerUnitType type) =>
        TowerSkillsStorage.GetAllAbilityForTower(type).Select(key => new TowerSkillInfo { towerUnitType = type.ToSnakeCase(), skillKey = key });

    private static double SquadDamagePercent(ModeType mode)
    {
        double squad = SaveManager.GetTotalPlayerUnitsDamage(mode);
        var all = squad + SaveManager.GetDefendUnitDamageInfos(mode).Sum(info => (double)info.damage);
        return all == 0 ? 0 : Math.Round(squad / all * 100, 2, MidpointRounding.ToEven);
    }
}
