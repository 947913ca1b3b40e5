namespace Game;

/// <summary>Runs a level of the campaign, from its creation to the next scene.</summary>
public partial class LevelManager : BaseLevelManager<LevelManager>
{
    /// <summary>From this saved level index on, the player may be asked for a rating.</summary>
    public int rateUsWindowLevel = 1;

    /// <summary>Real seconds from the end of a wave to its advertisement.</summary>
    public float endWaveInterstitialDelay = 2.5f;
    public LevelZoomInfo defaultLevelZoomInfo = new();
    public DefendUnitsDamageController defendUnitsDamageController = null!;
    public LevelTimingController levelTimingController = null!;

    static LevelManager() => App.AtReset(static () =>
    {
        OnLevelCreated = null;
        OnLevelPrepareEnd = null;
        OnLevelEnded = null;
        ConstantCurrentLevelSavedInfo = null;
        TestLevelPath = "";
        WasLastLost = false;
        (OnRevive, OnReviveRejected, OnSquadAwaited) = (null, null, null);
    });

    /// <summary>The last step of each level's creation: true for a new level, false for one that goes on.</summary>
    public static event Action<bool>? OnLevelCreated;

    /// <summary>The level has just been decided: whether it was won. No window has opened yet.</summary>
    public static event Action<bool>? OnLevelPrepareEnd;

    /// <summary>A won level's last window has closed, and the menu is on its way. Always true.</summary>
    public static event Action<bool>? OnLevelEnded;

    /// <summary>The player had his fallen base raised again.</summary>
    public static event Action? OnRevive;

    /// <summary>He left it in ruins.</summary>
    public static event Action? OnReviveRejected;

    /// <summary>The squad has fallen, and will be back in so many seconds of game time.</summary>
    public static event Action<float>? OnSquadAwaited;

    /// <summary>A developer's: unless empty, this level is played instead of the campaign's.</summary>
    public static string TestLevelPath { get; set; } = "";

    /// <summary>The campaign's level that was played last was lost, and has not been tried again yet.</summary>
    public static bool WasLastLost { get; private set; }

    /// <summary>Of the running level.</summary>
    public static WeatherType Weather => IsInstanceExist && Instance.CurrentLevel is { } level ? level.WeatherType : WeatherType.Default;

    /// <summary>Won or lost: nothing new begins any more.</summary>
    public static bool IsLevelDecided => IsInstanceExist && Instance.CurrentLevel is { IsDecided: true };

    /// <summary>The last boss or the enemy's base falls, and nothing else is to be seen.</summary>
    public static bool IsFallWatched => IsInstanceExist && Instance.CurrentLevel is { IsFallWatched: true };

    /// <summary>Enemies are on their way, whether or not anybody sees them yet.</summary>
    public static bool IsWaveRunning => IsInstanceExist && Instance.CurrentLevel is { WaveController.IsWaveRunning: true };

    /// <summary>The enemy is still to come. Nobody will where there are no waves, or after the last one.</summary>
    public static bool IsWaveAwaited => IsInstanceExist
        && Instance.CurrentLevel?.WaveController is { IsWaveRunning: false } waves && waves.NextWaveIndex < waves.WavesCount;

    /// <summary>The base has fallen. Whoever has it raised again goes on from that moment.</summary>
    public static bool IsLevelLost => IsInstanceExist && Instance.CurrentLevel is { MainBase.IsAlive: false };

    public float EndWaveInterstitialDelay => endWaveInterstitialDelay;
    public LevelZoomInfo DefaultLevelZoomInfo => defaultLevelZoomInfo;
    public DefendUnitsDamageController DefendUnitsDamageController => defendUnitsDamageController;

    private bool IsCampaign => Mode == ModeType.TowerDefenceMode;

    private bool IsRatingDue => !SaveManager.WasRateUsShown && SaveManager.SavedLevelIndex >= rateUsWindowLevel;

    internal static void TellOfAwaitedSquad(float seconds) => OnSquadAwaited?.Invoke(seconds);

    protected static void RaiseLevelCreated(bool isNewLevel) => OnLevelCreated?.Invoke(isNewLevel);

    protected static void RaiseLevelPrepareEnd(bool isWin) => OnLevelPrepareEnd?.Invoke(isWin);
    protected static void RaiseLevelEnded() => OnLevelEnded?.Invoke(true);

    protected override void Wake()
    {
        Device.FrameRate = SaveManager.FrameRate;
        WaveController.OnWaveCompleted += WaveController_OnWaveCompleted;
        if (IsRatingDue && SaveManager.SavedLevelIndex > rateUsWindowLevel)
            PlexaController.ShowCustomRateUs();
    }

    protected override void Destroyed()
    {
        Tweens.Kill(this);
        Tweens.Kill(endLevelDelayId);
        WaveController.OnWaveCompleted -= WaveController_OnWaveCompleted;
    }

    /// <summary>What it brought cannot be lost any more.</summary>
    private void WaveController_OnWaveCompleted(int waveNumber) =>
        currentLevelSavedInfo!.Earnings.lastWave = new WaveSavedInfo { wave = currentLevel!.WaveController.PreviousWaveIndex };
}
