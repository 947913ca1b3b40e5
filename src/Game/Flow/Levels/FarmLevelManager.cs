namespace Game;

/// <summary>
/// Runs a level of the farm. It has a record of its own and begins afresh each time, but for a revive; the campaign's level in progress stays as it was.
/// </summary>
public sealed class FarmLevelManager : LevelManager
{
    protected override ModeType Mode => ModeType.FarmMode;

    /// <summary>Rewards of waves belong to the campaign.</summary>
    public override void SaveAdditionalInfo() { }

    public override void CreateLevel()
    {
        PrepareScene();
        var remoteInfo = ModesUtility.GetCurrentModeLevel<FarmModeLevelRemoteInfo>(Mode);
        var levelPath = ChoosePath(remoteInfo?.levelPath ?? "");
        if (levelPath.Length == 0)
        {
            ReturnToCampaign();
            return;
        }
        InstantiateCurrentLevel(levelPath);
        if (isNewLevel)
        {
            LevelBalances.Keep();
            AnalyticsManager.TrackLevelStarted(currentLevel!, isFarmLevel: true);
        }
        CreatePlayerController();
        InitializeCurrentLevel(levelPath, remoteInfo);
        FinishCreation();
    }

    protected override LevelSavedInfo GetLevelSavedInfo(string levelName, out bool isNewLevel)
    {
        if (!SaveManager.IsLandFromHelicopter) // a revive
            return base.GetLevelSavedInfo(levelName, out isNewLevel);
        isNewLevel = true;
        return new LevelSavedInfo(levelName);
    }

    protected override void CurrentLevel_OnLevelEnded(bool isWin, bool isWithDelay)
    {
        StopFight(isWithDelay);
        if (isWin)
        {
            ModesUtility.IncreaseModeLevelIndex(Mode);
            AnalyticsManager.TrackLevelCompleted((int)levelTimingController.LevelTime, currentLevel!, isFarmLevel: true);
            AddLevelRankPoints();
            ShowWinWindowsLater(static () =>
            {
                SceneLoader.Instance.LoadMenuScene();
                RaiseLevelEnded();
            });
        }
        else
        {
            AnalyticsManager.TrackLevelFailed(currentLevel!, LevelFailType.BaseDestroyed, isFarmLevel: true);
            KeepForRevive();
            ClearLevelSavedInfo();
            OfferReviveLater();
        }
        RaiseLevelPrepareEnd(isWin);
    }

    /// <summary>No advertisement.</summary>
    protected override void FinishWin() { }

    protected override void Destroyed()
    {
        base.Destroyed();
        currentLevelSavedInfo = SaveManager.LevelSavedInfo;
    }

    /// <summary>The farm has no levels any more.</summary>
    private static void ReturnToCampaign()
    {
        var modes = SaveManager.ModeSavedInfos;
        modes.modeType = ModeType.TowerDefenceMode;
        SaveManager.ModeSavedInfos = modes;
        SceneLoader.Instance.LoadMenuScene();
    }
}
