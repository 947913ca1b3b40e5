namespace Game;

public sealed class RemoteBaseDefaultSettings
{
    /// <summary>Below 0 each level keeps its own.</summary>
    public float baseTakenDamageMultiplayer = -1;
}
