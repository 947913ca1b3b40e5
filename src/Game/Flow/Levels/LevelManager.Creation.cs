namespace Game;

/// <summary>Puts the level up, with all that a save brings back.</summary>
public partial class LevelManager
{
    private const float DELAY_FOR_SHOW_BANNER = 1.5f;

    protected bool isNewLevel;

    public override void CreateLevel()
    {
        PrepareScene();
        var levelPath = ChoosePath(LevelsSequence.GetCurrentLevelPath());
        InstantiateCurrentLevel(levelPath);
        if (isNewLevel)
            BeginNewLevel();
        else
            LevelBalances.Return(currentLevelSavedInfo!);
        CreatePlayerController();
        SaveManager.LevelSessionsCount++;
        WasLastLost = false;
        InitializeCurrentLevel(levelPath, AbTestController.LevelRemoteInfos?.Find(info => info.levelPath == levelPath));
        foreach (var spot in currentLevel!.UpgradedDefenceUnits)
            CountPurchases(spot);
        FinishCreation();
    }

    protected static string ChoosePath(string usual) => TestLevelPath.Length > 0 ? TestLevelPath : usual;

    protected void PrepareScene()
    {
        Tweens.Delay(DELAY_FOR_SHOW_BANNER, static () => PlexaController.ShowBanner()).SetClock(TweenClock.Real).SetId(this);
        CameraController.CanChangeCamera = true;
    }

    /// <summary>The record is known by the template's name.</summary>
    protected void InstantiateCurrentLevel(string levelPath)
    {
        var template = PrefabLoader.LoadObject<ITemplate<SaveBaseLevel>>(levelPath)
            ?? throw new InvalidOperationException($"There is no level called {levelPath}.");
        currentLevel = template.Create(Node);
        currentLevelSavedInfo = GetLevelSavedInfo(template.ShortName.ToSnakeCase(), out isNewLevel);
        if (isNewLevel)
            ForgetDamage();
        ConstantCurrentLevelSavedInfo = IsCampaign ? SaveManager.ConstantLevelSavedData : new ConstantLevelSavedInfo();
    }

    /// <summary>Of the last level: the report of this one's start would tell of it.</summary>
    private void ForgetDamage()
    {
        SaveManager.SetTotalPlayerUnitsDamage(Mode, 0);
        SaveManager.SetDefendUnitDamageInfos(Mode, null);
    }

    /// <summary>The next level lands from the helicopter again, whatever this one did.</summary>
    protected void FinishCreation()
    {
        RaiseLevelCreated(isNewLevel);
        SaveManager.IsLandFromHelicopter = true;
    }

    private void BeginNewLevel()
    {
        currentLevelSavedInfo!.towerHealthPercent = 100;
        SaveManager.LevelFpsDropsCount = 0;
        LevelBalances.Empty();
        AnalyticsManager.TrackLevelStarted(currentLevel!, isFarmLevel: false);
        SaveCurrentLevelInfo();
    }

    private static void CountPurchases(UpgradedTowerController spot)
    {
        spot.OnSpawned += static (_, _) =>
        {
            currentLevelSavedInfo!.towerResourceBroughtCount++;
            SaveCurrentLevelInfo();
        };
        spot.OnUpgraded += _ =>
        {
            if (spot.isRewarded)
                currentLevelSavedInfo!.fullUpgradeTowersCount++;
            currentLevelSavedInfo!.towerUpgradesCount++;
            currentLevelSavedInfo.towerResourceBroughtCount++;
            SaveCurrentLevelInfo();
        };
    }
}
