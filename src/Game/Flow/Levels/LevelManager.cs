namespace Game;

public class LevelManager : Singleton<LevelManager>
{
    static LevelManager() => App.AtReset(static () => CurrentLevelSavedInfo = null);

    public static LevelSavedInfo? CurrentLevelSavedInfo { get; set; }
}
