namespace Game;

/// <summary>What running a level means in every game mode: the level, the squad, the record of the level in progress, and the squad's return.</summary>
public abstract partial class BaseLevelManager<TManager> : Singleton<TManager>, ILevelManager where TManager : BaseLevelManager<TManager>, new()
{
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

    /// <summary>Each mode keeps its own record.</summary>
    protected virtual ModeType Mode => ModeType.TowerDefenceMode;

    /// <summary>Without a running level, the campaign's record is meant.</summary>
    protected static ModeType RunningMode => IsInstanceExist ? Instance.Mode : ModeType.TowerDefenceMode;

    public abstract void CreateLevel();
    public abstract void SaveAdditionalInfo();

    /// <summary>The record of the level in progress. While it is played, the stored one is behind.</summary>
    public static LevelSavedInfo LevelInProgress =>
        IsInstanceExist && currentLevelSavedInfo is { } running ? running : SaveManager.GetLevelSavedInfo(ModesUtility.CurrentMode);

    /// <summary>Writes the level in progress to the store, as it stands now.</summary>
    public static void SaveCurrentLevelInfo()
    {
        if (currentLevelSavedInfo is null)
            return;
        if (IsInstanceExist)
            Instance.currentLevel?.Remember(currentLevelSavedInfo);
        SaveManager.SetLevelSavedInfo(RunningMode, currentLevelSavedInfo);
        if (IsInstanceExist)
            Instance.SaveAdditionalInfo();
    }

    /// <summary>Money, then gold.</summary>
    public List<CurrencyValue> GetEarnedCurrencies()
    {
        var earnings = currentLevelSavedInfo!.Earnings;
        return [new(CurrencyType.Money, earnings[CurrencyType.Money]), new(CurrencyType.Gold, earnings[CurrencyType.Gold])];
    }

    protected abstract void CurrentLevel_OnLevelEnded(bool isWin, bool isWithDelay);

    /// <param name="levelRemoteInfo">what remote configuration changes in this level, if anything</param>
    protected virtual void InitializeCurrentLevel(string levelPath, BaseLevelRemoteInfo? levelRemoteInfo)
    {
        var (squad, level) = (playerController!, currentLevel!);
        squad.PreInitialize(CameraController, level.WeatherType, PlayerRoot, CurrentCheckPointPosition);
        level.Initialize(levelPath, levelRemoteInfo, SaveManager.IsLandFromHelicopter, landPosition =>
            squad.Initialize(CurrentCheckPointPosition, landPosition, shouldLandFromHelicopter: true, level.MoveHelicopterAway));
        level.OnLevelEnded += CurrentLevel_OnLevelEnded;
    }
}
