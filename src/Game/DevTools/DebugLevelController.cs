namespace Game;

public class DebugLevelController : Component
{
    static DebugLevelController() => App.AtReset(static () => TestLevelPath = "");

    /// <summary>Unless empty, this level is played instead of the campaign's.</summary>
    public static string TestLevelPath { get; set; } = "";
}
