namespace Game;

/// <summary>The part of the menu from which levels are started.</summary>
public partial class GameMenuController : MenuPartController
{
    public event Action? OnPlayClicked;
    public event Action? OnModesClicked;

    /// <summary>As if Play had been pressed.</summary>
    public void LoadScene() => OnPlayClicked?.Invoke();

    public void LaunchModes() => OnModesClicked?.Invoke();
}
