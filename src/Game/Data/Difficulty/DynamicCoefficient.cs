namespace Game;

public sealed class DynamicCoefficient
{
    public EnemyStatsCoefficient? enemyStatsCoefficient;
    public EnemyStatsCoefficient? bossStatsCoefficient;
}
