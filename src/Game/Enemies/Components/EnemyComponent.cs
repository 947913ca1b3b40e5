namespace Game;

/// <summary>An add-on that gives an enemy something special. It stands on the enemy's node or below.</summary>
public abstract class EnemyComponent : Component
{
    protected Enemy connectedEnemy = null!;

    /// <summary>At the beginning of each life. Overrides call the base first.</summary>
    public virtual void Initialize(Enemy enemy) => connectedEnemy = enemy;

    /// <summary>The dead body begins to sink.</summary>
    public virtual void ModelStartHiding() { }

    public virtual void Respawn() { }

    public virtual void OnParachuteLand() { }

    /// <summary>The unit has come into the enemy's sight.</summary>
    public virtual void Activate(BaseUnit characterToAttack) { }

    public virtual void Kill() { }
}
