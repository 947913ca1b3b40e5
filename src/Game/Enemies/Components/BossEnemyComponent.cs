namespace Game;

/// <summary>Makes an enemy a boss.</summary>
public class BossEnemyComponent : EnemyComponent
{
    /// <summary>Watches its death. Off until then.</summary>
    public VirtualCamera? bossVirtualCamera;

    static BossEnemyComponent() => App.AtReset(static () => (OnPrepareToDie, OnBossKill) = (null, null));

    /// <summary>The next shot will kill it.</summary>
    public static event Action<BossEnemyComponent>? OnPrepareToDie;
    public static event Action<BossEnemyComponent>? OnBossKill;

    public Enemy ConnectedEnemy => connectedEnemy;

    public void EnableBossCamera() => bossVirtualCamera?.IsOn = true;

    public void DisableBossCamera() => bossVirtualCamera?.IsOn = false;

    protected void RaisePrepareToDie() => OnPrepareToDie?.Invoke(this);
    protected void RaiseBossKill() => OnBossKill?.Invoke(this);
}
