namespace Game;

/// <summary>Other values for its enemy, used under the second balance.</summary>
public sealed class EnemyNewLevelsComponent : EnemyComponent
{
    public float speedCoefficient;

    /// <summary>Metres that the enemy sees.</summary>
    public float activatorRadius;
    public float bulletDamage;
    public bool isNeedStopOnFight;
    public List<Enemy.ResourceSettings> dropResources = [];

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        if (!AbTestController.IsNewLevelsSettings)
            return;
        enemy.SetDropResources(dropResources);
        enemy.SetNewStopOnFightState(isNeedStopOnFight);
        enemy.SetDefaultSpeedCoefficient(speedCoefficient);
        enemy.SetDamage(bulletDamage);
        enemy.AttackActivator.SetRadius(activatorRadius, -1);
    }
}
