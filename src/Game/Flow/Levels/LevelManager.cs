namespace Game;

/// <summary>Runs a level of the campaign, from its creation to the next scene.</summary>
public partial class LevelManager : BaseLevelManager<LevelManager>
{
    /// <summary>Real seconds from a win to its first window. Longer than <see cref="delayToShowWinAnimation"/>, or the player can press nothing any more.</summary>
    public float endWinLevelDelay = 10;

    /// <summary>Real seconds from a loss to the offer to go on.</summary>
    public float delayToShowReviveScreen = 5;

    /// <summary>Real seconds from a win to the squad's dance.</summary>
    public float delayToShowWinAnimation = 3;
    public float endWaveInterstitialDelay = 2.5f;

    /// <summary>Seconds of each dance, and of the rest after it.</summary>
    public float winDanceDuration = 3, winDanceBreakDuration = 3;

    /// <summary>Seconds of game time from the window of a loss to the rank.</summary>
    public float delayToShowRankWindow;

    /// <summary>From this saved level index on, the player may be asked for a rating.</summary>
    public int rateUsWindowLevel = 1;
    public LevelZoomInfo defaultLevelZoomInfo = new();
    public DefendUnitsDamageController? defendUnitsDamageController;
    public LevelTimingController? levelTimingController;

    static LevelManager() => App.AtReset(static () => (OnLevelCreated, OnLevelPrepareEnd, OnLevelEnded, ConstantCurrentLevelSavedInfo) = (null, null, null, null));

    /// <summary>The last step of each level's creation: true for a new level, false for one that goes on.</summary>
    public static event Action<bool>? OnLevelCreated;

    /// <summary>The level has just been decided: whether it was won. No window has opened yet.</summary>
    public static event Action<bool>? OnLevelPrepareEnd;

    /// <summary>A won level's last window has closed, and the menu is on its way. Always true.</summary>
    public static event Action<bool>? OnLevelEnded;

    public static LevelSavedInfo? CurrentLevelSavedInfo { get => currentLevelSavedInfo; set => currentLevelSavedInfo = value; }

    /// <summary>What the level keeps when it is tried again.</summary>
    public static ConstantLevelSavedInfo? ConstantCurrentLevelSavedInfo { get; protected set; }

    /// <summary>Of the running level.</summary>
    public static WeatherType Weather => IsInstanceExist && Instance.CurrentLevel is { } level ? level.WeatherType : WeatherType.Default;

    public float WinDanceDuration => winDanceDuration;
    public float WinDanceBreakDuration => winDanceBreakDuration;
    public float DelayToShowWinAnimation => delayToShowWinAnimation;
    public float EndWaveInterstitialDelay => endWaveInterstitialDelay;
    public LevelZoomInfo DefaultLevelZoomInfo => defaultLevelZoomInfo;
    public DefendUnitsDamageController? DefendUnitsDamageController => defendUnitsDamageController;

    public override void CreateLevel() { }
    public override void SaveAdditionalInfo() { }

    /// <summary>Gives the level up.</summary>
    public void GoHome() { }

    /// <summary>Leaves the level, after the question for a rating if that is due.</summary>
    public void ChangeLevel(bool shouldIncreaseLevel, bool shouldLoadMenuScene) { }

    /// <summary>Into the menu at once.</summary>
    public void LoadMenuScene() { }

    /// <summary>Makes it the level in progress.</summary>
    public static void SaveLevelInfo(LevelSavedInfo info) { }

    public static void SaveLevelInfo(ConstantLevelSavedInfo info) { }

    /// <summary>No level is in progress any more.</summary>
    public static void ClearLevelSavedInfo() { }

    public static void ClearConstantLevelSavedInfo() { }

    protected static void RaiseLevelCreated(bool isNewLevel) => OnLevelCreated?.Invoke(isNewLevel);
}
