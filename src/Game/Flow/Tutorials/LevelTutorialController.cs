namespace Game;

/// <summary>Leads a new player to the first tower of his second level.</summary>
public class LevelTutorialController : Component
{
    static LevelTutorialController() => App.AtReset(static () => OnTutorialCompleted = null);

    public static event Action? OnTutorialCompleted;

    /// <summary>There are no lessons yet.</summary>
    public static bool IsLevelTutorialCompleted => true;

    /// <summary>Where the player should build next, if he needs to be told.</summary>
    public static UpgradedTowerController? GetClosestUpgradeTower() => null;

    protected static void Complete() => OnTutorialCompleted?.Invoke();
}
