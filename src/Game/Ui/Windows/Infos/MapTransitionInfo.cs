namespace Game;

public sealed class MapTransitionInfo : BaseWindowInfo
{
    /// <summary>From the menu into a level.</summary>
    public bool fromMapToMainScene;

    /// <summary>Only covers and uncovers.</summary>
    public bool isFake;
}
