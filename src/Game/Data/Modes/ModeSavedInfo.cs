namespace Game;

public sealed class ModeSavedInfo
{
    /// <summary>The next level of the mode's list.</summary>
    public int currentSceneIndex;
    public int remainingAttemptsCount;
}
