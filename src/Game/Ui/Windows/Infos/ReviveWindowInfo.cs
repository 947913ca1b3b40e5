namespace Game;

public sealed class ReviveWindowInfo : BaseWindowInfo
{
    /// <summary>How much of the level was won, from 0 to 1.</summary>
    public float percent;
}
