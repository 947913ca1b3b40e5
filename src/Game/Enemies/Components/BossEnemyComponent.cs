namespace Game;

/// <summary>Makes an enemy a boss, and tells of his death a moment before it comes.</summary>
public class BossEnemyComponent : EnemyComponent, IWebTrapActivatable
{
    /// <summary>Watches his death. Off until then.</summary>
    public VirtualCamera? dieCamera;

    /// <summary>For good: a boss is used once.</summary>
    private bool isPreparedToDie;

    static BossEnemyComponent() => App.AtReset(static () => (OnPrepareToDie, OnBossKill) = (null, null));

    /// <summary>A shot that will kill him is on its way, or he has died without one.</summary>
    public static event Action<BossEnemyComponent>? OnPrepareToDie;
    public static event Action<BossEnemyComponent>? OnBossKill;

    /// <summary>Whose shot that was.</summary>
    public BaseUnit? Slayer { get; private set; }
    public Enemy ConnectedEnemy => connectedEnemy;
    public bool ShouldIgnoreWebTrap => true;

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        enemy.OnKill -= Enemy_OnKill;
        enemy.OnKill += Enemy_OnKill;
    }

    public void EnableBossCamera() => dieCamera?.IsOn = true;

    public void DisableBossCamera() => dieCamera?.IsOn = false;

    void IWebTrapActivatable.WebTrapActivated() { }

    protected override void Wake()
    {
        BasePlayer.OnCharacterShooted += Shooter_OnShooted;
        BaseTower.OnTowerShooted += Shooter_OnShooted;
    }

    protected override void Disable()
    {
        if (connectedEnemy is not null)
            connectedEnemy.OnKill -= Enemy_OnKill;
    }

    protected override void Destroyed()
    {
        BasePlayer.OnCharacterShooted -= Shooter_OnShooted;
        BaseTower.OnTowerShooted -= Shooter_OnShooted;
    }

    private void Shooter_OnShooted(BaseCharacter shooter, BaseUnit attackedUnit)
    {
        if (attackedUnit == connectedEnemy && shooter.Damage > connectedEnemy.CurrentHealth)
            RaisePrepareToDie(shooter);
    }

    private void Enemy_OnKill()
    {
        RaisePrepareToDie();
        OnBossKill?.Invoke(this);
    }

    /// <summary>Once.</summary>
    public void RaisePrepareToDie(BaseUnit? slayer = null)
    {
        if (isPreparedToDie)
            return;
        isPreparedToDie = true;
        Slayer = slayer;
        OnPrepareToDie?.Invoke(this);
    }
}
