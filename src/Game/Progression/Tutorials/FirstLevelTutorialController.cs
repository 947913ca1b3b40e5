namespace Game;

/// <summary>Leads a new player through his first level.</summary>
public class FirstLevelTutorialController : Component
{
    public static bool IsTutorialCompleted => SaveManager.IsGameTutorialCompleted;

    /// <summary>There are no lessons yet.</summary>
    protected override void Wake() => SaveManager.IsGameTutorialCompleted = true;
}
