namespace Game;

/// <summary>Leads a new player through the menu.</summary>
public class MetaTutorialController : Component
{
    /// <summary>No lesson needs the player's attention.</summary>
    public static bool IsFreeTutorialStage => SaveManager.MetaTutorialStateIndex < 0;

    /// <summary>There are no lessons yet.</summary>
    public void Initialize() => SaveManager.MetaTutorialStateIndex = -1;
}
