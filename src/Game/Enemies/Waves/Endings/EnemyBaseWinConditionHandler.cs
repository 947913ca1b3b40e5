namespace Game;

/// <summary>The level is won when the enemy's base falls, which is asked for when all waves are cleared.</summary>
public sealed class EnemyBaseWinConditionHandler : BaseWinConditionHandler
{
    private const string BASE_ATTACK_MARKER_NAME = "AttackEnemyBase";
    private const int MarkersPriority = 50;

    private readonly EnemyBase enemyBase;

    public EnemyBaseWinConditionHandler(InGameBase playerBase, EnemyBase enemyBase) : base(playerBase)
    {
        this.enemyBase = enemyBase;
        enemyBase.OnKill += EnemyBase_OnKill;
        WaveController.OnAllWavesCompleted += WaveController_OnAllWavesCompleted;
    }

    public override void Dispose()
    {
        base.Dispose();
        if (enemyBase.Exists())
            enemyBase.OnKill -= EnemyBase_OnKill;
        WaveController.OnAllWavesCompleted -= WaveController_OnAllWavesCompleted;
    }

    private void WaveController_OnAllWavesCompleted()
    {
        MarkersManager.Instance.RegisterMarkersUser(BASE_ATTACK_MARKER_NAME, MarkersPriority);
        var roof = enemyBase.UnitDataBehaviour?.healthbarPositionTransform; // on the ground, the building would hide the arrow
        MarkersManager.Instance.TrySetArrowState(BASE_ATTACK_MARKER_NAME, roof ?? enemyBase.Node, true, true);
    }

    private void EnemyBase_OnKill()
    {
        MarkersManager.Instance.UnregisterMarkersUser(BASE_ATTACK_MARKER_NAME);
        OnWin?.Invoke();
    }
}
