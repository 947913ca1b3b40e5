namespace Game;

/// <summary>The level is won when the enemy's base falls.</summary>
public sealed class EnemyBaseWinConditionHandler : BaseWinConditionHandler
{
    private readonly EnemyBase enemyBase;

    public EnemyBaseWinConditionHandler(InGameBase playerBase, EnemyBase enemyBase) : base(playerBase)
    {
        this.enemyBase = enemyBase;
        enemyBase.OnKill += EnemyBase_OnKill;
    }

    public override void Dispose()
    {
        base.Dispose();
        if (enemyBase.Exists())
            enemyBase.OnKill -= EnemyBase_OnKill;
    }

    private void EnemyBase_OnKill() => OnWin?.Invoke();
}
