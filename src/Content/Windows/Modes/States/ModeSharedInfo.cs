namespace Content;

/// <summary>What all modes of the menu share.</summary>
public sealed class ModeSharedInfo
{
    public MainMenuManager mainMenuManager = null!;

    /// <summary>One is on its way into the game scene: further presses change nothing.</summary>
    public bool IsModeStarting { get; set; }
}
