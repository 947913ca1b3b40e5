namespace Game;

/// <summary>Enemies who come one after the other, on one lane.</summary>
public sealed class MiniWave
{
    /// <summary>Where they walk.</summary>
    public List<Node> pointsForEnemyMove = [];
    public List<SpawnInfo> spawnSequence = [];
}
