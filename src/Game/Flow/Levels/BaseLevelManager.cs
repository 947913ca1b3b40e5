namespace Game;

/// <summary>What running a level means in every game mode: the level, the squad, the record of the level in progress, and the squad's return.</summary>
public abstract partial class BaseLevelManager<TManager> : Singleton<TManager>, ILevelManager where TManager : BaseLevelManager<TManager>, new()
{
    /// <summary>Seconds of game time between the squad's end and the countdown to its return.</summary>
    public float reviveStartDelay = 1.5f;

    /// <summary>The level in progress, of whichever mode. Change it in place, then call <see cref="SaveCurrentLevelInfo"/>.</summary>
    protected static LevelSavedInfo? currentLevelSavedInfo;

    protected PlayerController? playerController;
    protected SaveBaseLevel? currentLevel;

    static BaseLevelManager() => App.AtReset(static () => currentLevelSavedInfo = null);

    public CameraController CameraController { get; set; } = null!;
    public Node PlayerRoot { get; set; } = null!;
    public List<ITemplate<PlayerController>> PlayerControllers { get; set; } = [];
    public SaveBaseLevel? CurrentLevel => currentLevel;

    /// <summary>Where the squad starts, and comes back.</summary>
    public Vector3 CurrentCheckPointPosition => currentLevel!.StartPosition;

    public abstract void CreateLevel();
    public abstract void SaveAdditionalInfo();
    public virtual void SaveCurrentInstanceInfo() { }

    /// <summary>Writes the level in progress to the store.</summary>
    public static void SaveCurrentLevelInfo() { }

    /// <summary>Money, which may be less than none, then gold.</summary>
    public List<CurrencyValue> GetEarnedCurrencies() => [];
}
