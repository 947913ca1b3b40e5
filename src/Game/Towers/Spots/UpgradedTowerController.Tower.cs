namespace Game;

/// <summary>The tower itself: built, made better, lost.</summary>
public partial class UpgradedTowerController
{
    private const int StarsOfSecondBalance = 3;

    /// <param name="isByInitialize">a save brings it back: no event, no effect</param>
    public virtual void SpawnUnit(bool isByInitialize)
    {
        var isFirst = !WasKilledOnce;
        spawnedUnit = CreateTower();
        ShowStars();
        if (isFirst)
        {
            WasKilledOnce = true;
            openedResourceCollectorControllers.ForEach(static place => place.Initialize());
            if (!isByInitialize)
                AddRankPoint();
        }
        CountStep();
        Stars = 1;
        FinishHologram(spawnedUnit, !isByInitialize);
        defenceUnitUpgrades.UnitSpawned(spawnedUnit);
        if (isByInitialize)
        {
            UpdateUpgradeInfo(true);
        }
        else
        {
            spawnEffectGenerateInfo.CreateAndPlayEffect();
            OnSpawned?.Invoke(this, spawnedUnit);
        }
        spawnedUnit.OnKill += BaseUnit_OnKill;
        spawnedUnit.GetUnitComponent<CharacterSkillsComponent>()?.ApplySkills(TowersInfoManager.GetTowerSkills(upgradedUnitType));
    }

    /// <param name="isByInitialize">a save brings it back: no event, no effect</param>
    public void UpgradeUnit(bool isByInitialize)
    {
        if (IsFullUpgraded)
            return;
        upgradedUnitStarsComponent?.ShowStar(nextUpgradeIndex);
        for (var star = Stars; star <= nextUpgradeIndex; star++)
            spawnedUnit!.ChangeUpgradeLevel(star);
        spawnedUnit!.RecoverHealth();
        defenceUnitUpgrades.UpgradeUnit(nextUpgradeIndex, isByInitialize);
        Stars = ++nextUpgradeIndex;
        if (!isByInitialize)
        {
            AddRankPoint();
            OnUpgraded?.Invoke(nextUpgradeIndex);
        }
        if (nextUpgradeIndex == defenceUnitUpgrades.UpgradesCount - 1)
            MakeRewarded(true);
        if (isByInitialize)
            UpdateUpgradeInfo(true);
    }

    /// <summary>Brings back what a save knows of this place.</summary>
    /// <param name="steps">ever bought here</param>
    /// <param name="stars">of its tower; 0 for one that was lost</param>
    /// <param name="health">the share that it has left</param>
    public void Restore(int steps, int stars, float health)
    {
        if (stars > 0)
        {
            SpawnUnit(isByInitialize: true);
            while (Stars < stars && !IsFullUpgraded)
                UpgradeUnit(isByInitialize: true);
            spawnedUnit!.SetCurrentHealth(health * spawnedUnit.MaxHealthPoints);
        }
        WasKilledOnce = true;
        if (steps <= nextUpgradeIndex)
            return;
        nextUpgradeIndex = Math.Min(steps, defenceUnitUpgrades.UpgradesCount);
        if (IsSpawned)
            UpdateUpgradeInfo(true);
    }

    private BaseUnit CreateTower()
    {
        var tower = unitPrefab!.Create(Node);
        tower.Node.LocalPosition += localSpawnOffset;
        if (tower.Get<ObjectCenterOffset>() is { } centre)
            centre.RotateAround(localYEulerAnglesForUnit, Vector3.UnitY);
        else
            tower.Node.LocalAngles = tower.Node.LocalAngles with { Y = localYEulerAnglesForUnit };
        tower.Initialize();
        return tower;
    }

    private void ShowStars()
    {
        if (upgradedUnitStarsComponent is not { } stars)
            return;
        if (AbTestController.IsNewLevelsSettings)
            stars.LimitUpgradeCount(StarsOfSecondBalance);
        stars.Show();
        stars.ShowStar(0);
    }

    /// <summary>
    /// A tower that is built again goes on from the star after the one that it had, but begins with the strength of its first one.
    /// The last star stays to be had, or it would be weak for ever.
    /// </summary>
    private void CountStep() =>
        nextUpgradeIndex = nextUpgradeIndex == 0 ? 1 : Math.Max(1, Math.Min(nextUpgradeIndex + 1, defenceUnitUpgrades.UpgradesCount - 1));

    private void AddRankPoint() =>
        RankPointsUiController.Instance.AddStars((upgradedUnitStarsComponent?.GetStarTransform(0) ?? Node).Position, 1);

    private void BaseUnit_OnKill()
    {
        spawnedUnit = null;
        currentResourceAmount.Clear();
        upgradedUnitStarsComponent?.Hide();
        exclusiveUnitEffect?.StopEffect();
        if (isCanBeRevivedAfterKill)
            AskForNewTower();
        else
            Close();
    }

    private void AskForNewTower()
    {
        MakeUnrewarded();
        IsLockUpgrade = false;
        Ask(0, PriceForOpen);
        zoneCircle?.IsOn = true;
        PrepareHologram();
        gateCurrencyPopup?.Node.IsOn = true;
        gateCurrencyPopup?.Initialize(currentResourceAmount, neededResourceAmount, isReinitialize: true, isNeedShow: isInShowZone);
        if (isInShowZone)
            ShowHologram();
    }
}
