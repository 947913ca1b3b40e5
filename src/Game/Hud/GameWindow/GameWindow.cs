namespace Game;

/// <summary>What lies over the battlefield.</summary>
public partial class GameWindow : BaseWindow
{
    static GameWindow() => App.AtReset(static () => OnRushModeButtonShow = null);

    /// <summary>The rush button is offered, or not any more.</summary>
    public static event Action<bool>? OnRushModeButtonShow;

    protected static void RaiseRushModeButtonShow(bool isShown) => OnRushModeButtonShow?.Invoke(isShown);
}
