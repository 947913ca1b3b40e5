namespace Game;

/// <summary>Makes an enemy a boss.</summary>
public class BossEnemyComponent : EnemyComponent
{
    static BossEnemyComponent() => App.AtReset(static () => OnPrepareToDie = null);

    /// <summary>The next shot will kill it.</summary>
    public static event Action<BossEnemyComponent>? OnPrepareToDie;

    protected void RaisePrepareToDie() => OnPrepareToDie?.Invoke(this);
}
