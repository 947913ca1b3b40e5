namespace Game;

/// <summary>Leads a new player through his first level.</summary>
public class FirstLevelTutorialController : Component
{
    public static bool IsTutorialCompleted => SaveManager.IsGameTutorialCompleted;
}
