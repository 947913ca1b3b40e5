namespace Game;

/// <summary>The record of the level in progress, by which the player goes on where he left.</summary>
public partial class LevelManager
{
    public static LevelSavedInfo? CurrentLevelSavedInfo { get => currentLevelSavedInfo; set => currentLevelSavedInfo = value; }

    /// <summary>What the level keeps when it is tried again.</summary>
    public static ConstantLevelSavedInfo? ConstantCurrentLevelSavedInfo { get; private set; }

    public static void SaveLevelInfo(LevelSavedInfo info)
    {
        currentLevelSavedInfo = info;
        SaveCurrentLevelInfo();
    }

    /// <summary>Only the campaign remembers these.</summary>
    public static void SaveLevelInfo(ConstantLevelSavedInfo info)
    {
        ConstantCurrentLevelSavedInfo = info;
        if (RunningMode == ModeType.TowerDefenceMode)
            SaveManager.ConstantLevelSavedData = info;
    }

    /// <summary>No level is in progress any more.</summary>
    public static void ClearLevelSavedInfo() => SaveLevelInfo(new LevelSavedInfo { earnings = currentLevelSavedInfo?.earnings });

    public static void ClearConstantLevelSavedInfo() => SaveLevelInfo(new ConstantLevelSavedInfo());

    /// <summary>How far the player came, for the rewards of waves.</summary>
    public override void SaveAdditionalInfo()
    {
        var rewards = WaveRewardGenerator.SaveLevelsRewardInfo;
        rewards.TrySetNewLevelInfo(ProgressManager.CurrentLevelNumber, currentLevelSavedInfo!.waveIndex);
        WaveRewardGenerator.SaveLevelsRewardInfo = rewards;
    }

    /// <summary>The stored record, if it is this level's; else a new one, which is not stored yet.</summary>
    protected virtual LevelSavedInfo GetLevelSavedInfo(string levelName, out bool isNewLevel)
    {
        var saved = SaveManager.GetLevelSavedInfo(Mode);
        isNewLevel = saved.levelName.Length == 0 || saved.levelName != levelName;
        return isNewLevel ? new LevelSavedInfo(levelName) : saved;
    }
}
