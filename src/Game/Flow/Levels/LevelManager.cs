namespace Game;

public class LevelManager : Singleton<LevelManager>
{
    static LevelManager() => App.AtReset(static () => (CurrentLevelSavedInfo, OnLevelCreated) = (null, null));

    /// <summary>True for a new level, false for one that goes on.</summary>
    public static event Action<bool>? OnLevelCreated;

    public static LevelSavedInfo? CurrentLevelSavedInfo { get; set; }

    /// <summary>Of the running level.</summary>
    public static WeatherType Weather => IsInstanceExist && Instance.CurrentLevel is { } level ? level.weatherType : WeatherType.Default;

    public SaveBaseLevel? CurrentLevel { get; protected set; }

    /// <summary>Leaves the level.</summary>
    public void ChangeLevel(bool shouldIncreaseLevel, bool shouldLoadMenuScene) { }

    protected static void RaiseLevelCreated(bool isNewLevel) => OnLevelCreated?.Invoke(isNewLevel);
}
