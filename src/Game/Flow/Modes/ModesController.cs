namespace Game;

/// <summary>Knows the game modes that the menu offers.</summary>
public sealed class ModesController : Singleton<ModesController>
{
    static ModesController() => App.AtReset(static () => OnTimerEnded = null);

    /// <summary>A mode's attempts have been refilled.</summary>
    public static event Action? OnTimerEnded;

    /// <summary>The player chose a mode.</summary>
    public event Action<ModeType>? OnModeSelected;

    private void State_OnModeSelected(ModeType mode) => OnModeSelected?.Invoke(mode);

    private void State_OnTimerEnded() => OnTimerEnded?.Invoke();
}
