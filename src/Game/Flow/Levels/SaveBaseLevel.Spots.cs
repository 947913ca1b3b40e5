namespace Game;

/// <summary>The build spots: which are open, and which towers a save brings back.</summary>
public partial class SaveBaseLevel
{
    /// <summary>Among the stored levels of towers: this one was destroyed.</summary>
    private const int Lost = -1;

    /// <summary>Every main build spot is open from the beginning.</summary>
    public bool isAllUnitsAvailable;

    /// <summary>The spot meant for the first tower.</summary>
    public UpgradedTowerController? startUnitForBuild;

    /// <summary>
    /// The main build spots, in the order in which they open. The first one is ready as it stands. Saves know them by their places in this list:
    /// append, never insert.
    /// </summary>
    public List<UpgradedTowerController> upgradedUnits = [];

    /// <summary>Build spots that are open from the beginning. Saves know them by their places, too.</summary>
    public List<UpgradedTowerController> freeUpgradeUnits = [];

    /// <summary>Towers of the enemy.</summary>
    public List<UpgradedTowerController> enemySpawnUnits = [];

    /// <summary>What opens with a wave, by the wave's number.</summary>
    public Dictionary<int, OpenedByWaveUnits> openedByWaveUnits = [];

    public UpgradedTowerController? StartUnitForBuild => startUnitForBuild;
    public List<UpgradedTowerController> UpgradedDefenceUnits => upgradedUnits;

    /// <summary>The stars of all towers that stand.</summary>
    public int GetEarnedRankPoints() => upgradedUnits.Concat(freeUpgradeUnits).Sum(static spot => spot.SpawnedUnit.Exists() ? spot.UpgradeLevel : 0);

    public void SaveUnitsCurrentResourceAmount(LevelSavedInfo levelSavedInfo) => levelSavedInfo.currentSpawnedUnitsResourceAmount =
    [
        .. from spot in upgradedUnits
           select spot.Exists() ? spot.currentResourceAmount.GetValueOrDefault(CurrencyType.Steel) : 0,
    ];

    /// <summary>For developers: every tower at its best.</summary>
    public void CreateAllUnitsDebug() => upgradedUnits.ForEach(static spot => spot.CreateMaxUnitDebug());

    /// <summary>For developers: every spot gets what its next step costs.</summary>
    public void OneUpgradeForAllUnitsDebug() => upgradedUnits.ForEach(static spot => spot.SpawnAllResourcesDebug());

    public void InitializeDefenceUnits(List<UpgradedTowerController> mainUnits, List<UpgradedTowerController> freeUnits)
    {
        var (towers, levels) = RestoreLists(mainUnits.Count);
        for (var i = 0; i < mainUnits.Count; i++)
        {
            var spot = mainUnits[i];
            PrepareSpot(spot);
            spot.WasKilledOnce = levels[i] == Lost;
            if (i > 0 && !HadTower(i) && !HadTower(i - 1) && !isAllUnitsAvailable)
                spot.Node.IsOn = false;
            else if (towers[i])
                RestoreTower(spot, levels[i]);
            else if (isAllUnitsAvailable)
                spot.Activate();
            Remember(spot, i, towers, levels);
            if (i < Saved.currentSpawnedUnitsResourceAmount?.Count)
                spot.SetCurrentResourceAmount(CurrencyType.Steel, Saved.currentSpawnedUnitsResourceAmount[i]);
        }
        InitializeFreeUnits(freeUnits);
        InitializeEnemyUnits();

        bool HadTower(int index) => towers[index] || levels[index] == Lost;
    }

    /// <summary>Only once the wave is won: one that is fought again begins with the towers that stood then.</summary>
    private void RememberLostTowers()
    {
        for (var i = 0; i < upgradedUnits.Count; i++)
        {
            if (upgradedUnits[i] is { WasKilledOnce: true, IsSpawned: false })
                (Saved.spawnedUpgradedUnitsIndexes![i], Saved.spawnedUpgradedUnitsLevels![i]) = (false, Lost);
        }
    }

    /// <summary>Saves of a level that has got more spots since are filled up.</summary>
    private static (List<bool> Towers, List<int> Levels) RestoreLists(int count)
    {
        var towers = Saved.SpawnedUpgradedUnitsLevels ?? [];
        var levels = Saved.spawnedUpgradedUnitsLevels ?? [];
        if (towers.Count < count || levels.Count < count)
        {
            towers.AddRange(Enumerable.Repeat(false, Math.Max(0, count - towers.Count)));
            levels.AddRange(Enumerable.Repeat(0, Math.Max(0, count - levels.Count)));
            (Saved.spawnedUpgradedUnitsIndexes, Saved.spawnedUpgradedUnitsLevels) = (towers, levels);
            LevelManager.SaveCurrentLevelInfo();
        }
        return (towers, levels);
    }

    private void PrepareSpot(UpgradedTowerController spot)
    {
        spot.Initialize();
        if (LevelRemoteInfo?.overridenPricesCoefficients is { Count: > 0 } coefficients)
            spot.priceCoefficients = coefficients;
    }

    /// <summary>A new tower has level 1 already.</summary>
    private static void RestoreTower(UpgradedTowerController spot, int level)
    {
        spot.SpawnUnit(isByInitialize: true);
        spot.Activate();
        for (var step = 1; step < level; step++)
            spot.UpgradeUnit(isByInitialize: true);
    }

    private void Remember(UpgradedTowerController spot, int index, List<bool> towers, List<int> levels)
    {
        spot.OnTransferEnded += SaveLevelInfoOnPause;
        spot.OnSpawned += (_, _) =>
        {
            (towers[index], levels[index]) = (true, 0); // one that is built again has lost its stars
            LevelManager.SaveCurrentLevelInfo();
            if (!isAllUnitsAvailable)
                OpenNextSpot();
        };
        spot.OnUpgraded += level =>
        {
            levels[index] = level;
            LevelManager.SaveCurrentLevelInfo();
        };
    }

    private void OpenNextSpot()
    {
        if (upgradedUnits.Find(static spot => !spot.Node.IsOn) is not { } next)
            return;
        next.Activate();
        if (next.gateCurrencyPopup is InGameResourceCurrencyPopup popup)
            popup.PlayZoneCircleScaleAnimation();
    }

    private void InitializeFreeUnits(List<UpgradedTowerController> freeUnits)
    {
        var levels = Saved.spawnedFreeUpgradedUnitsLevels ??= [];
        for (var i = 0; i < freeUnits.Count; i++)
        {
            var (spot, index) = (freeUnits[i], i);
            PrepareSpot(spot);
            spot.Activate();
            if (levels.TryGetValue(index, out var saved))
                RestoreTower(spot, saved);
            spot.OnSpawned += (_, _) => Remember(0);
            spot.OnUpgraded += Remember;

            void Remember(int level)
            {
                levels[index] = level;
                LevelManager.SaveCurrentLevelInfo();
            }
        }
    }

    private void InitializeEnemyUnits()
    {
        foreach (var spot in enemySpawnUnits)
        {
            if (!AbTestController.IsEnemyTowersEnabled)
            {
                spot.Node.IsOn = false;
                continue;
            }
            spot.Initialize();
            RestoreTower(spot, 1);
        }
    }

    private void TryOpenUnitsByWaveNumber()
    {
        foreach (var (wave, units) in openedByWaveUnits)
        {
            if (wave > waveController.NextWaveIndex)
                continue;
            foreach (var collector in units.baseResourceCollectorControllers)
            {
                if (collector.Node.IsActive)
                    continue;
                collector.Node.IsOn = true;
                collector.Initialize();
            }
        }
    }

    private void HideUnitsOfLaterWaves(int nextWave)
    {
        foreach (var (wave, units) in openedByWaveUnits)
        {
            if (wave >= nextWave)
                units.baseResourceCollectorControllers.ForEach(static collector => collector.Node.IsOn = false);
        }
    }
}
