namespace Game;

/// <summary>The player starts a wave for the first time.</summary>
public class StartButtonState : BaseState
{
    static StartButtonState() => App.AtReset(static () => OnStateStarted = null);

    public static event Action? OnStateStarted;

    protected static void RaiseStateStarted() => OnStateStarted?.Invoke();
}
