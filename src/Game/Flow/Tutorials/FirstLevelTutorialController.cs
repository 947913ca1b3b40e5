namespace Game;

/// <summary>Leads a new player through his first level.</summary>
public class FirstLevelTutorialController : Component
{
    static FirstLevelTutorialController() => App.AtReset(static () => (OnStateStarted, OnAllStatesCompleted) = (null, null));

    public static event Action<BaseState>? OnStateStarted;
    public static event Action? OnAllStatesCompleted;

    public static bool IsTutorialCompleted => SaveManager.IsGameTutorialCompleted;

    /// <summary>There are no lessons yet.</summary>
    protected override void Wake() => SaveManager.IsGameTutorialCompleted = true;

    protected static void RaiseStateStarted(BaseState state) => OnStateStarted?.Invoke(state);

    protected static void RaiseAllStatesCompleted() => OnAllStatesCompleted?.Invoke();
}
