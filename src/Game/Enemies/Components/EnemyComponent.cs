namespace Game;

/// <summary>An add-on of an enemy.</summary>
public abstract class EnemyComponent : Component
{
    protected Enemy connectedEnemy = null!;

    public virtual void Initialize(Enemy enemy) => connectedEnemy = enemy;
}
