namespace Game;

public class LevelManager : Singleton<LevelManager>
{
    static LevelManager() => App.AtReset(static () => CurrentLevelSavedInfo = null);

    public static LevelSavedInfo? CurrentLevelSavedInfo { get; set; }

    /// <summary>Leaves the level.</summary>
    public void ChangeLevel(bool shouldIncreaseLevel, bool shouldLoadMenuScene) { }
}
