namespace Game;

/// <summary>What remote configuration changes in one level.</summary>
public abstract class BaseLevelRemoteInfo
{
    /// <summary>Which level, compared letter by letter.</summary>
    public string? levelPath;
    public float collectedMoneyCoefficient = 1;
    public float collectedGoldCoefficient = 1;

    /// <summary>Below 0 the base keeps its own health.</summary>
    public float overridenBaseHealthPoints = -1;
    public EnemyStatsCoefficient regularEnemyStatsCoefficient = new();
    public EnemyStatsCoefficient bossEnemyStatsCoefficient = new();

    /// <summary>By the number of rewarded chests opened in the level.</summary>
    public List<EnemyStatsCoefficient> enemyStatsCoefficientsByWatchedChests = [];
    public List<EnemyStatsCoefficient> enemyStatsCoefficientsByWaves = [];
}
