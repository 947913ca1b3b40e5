namespace Game;

public sealed class SpawnInfo
{
    public ITemplate<BaseUnit> unit = null!;
    public Node spawnPosition = null!;

    /// <summary>Metres beside the lane; 10 and more leave it to the enemy.</summary>
    public float customMoveXOffset = 10;

    /// <summary>Seconds after the one before, or after the wave's start.</summary>
    public float delay;
}
