namespace Game;

/// <summary>A mound in which an enemy waits. It bursts when the squad comes near.</summary>
public sealed class SnowAmbush : Component, IStaysFallen
{
    public required ITemplate<Enemy> enemyToSpawn;

    /// <summary>Where he looks, in degrees.</summary>
    public Vector3 spawnEulerAngles;
    public required TriggerCollisionChecker collisionChecker;
    public ITemplate<EffectHandler>? explodeEffect;

    /// <summary>The mound.</summary>
    public required Node model;

    /// <summary>Who came out of it. As long as he lives, he lies there again for whoever comes back.</summary>
    public bool HasFallen { get; private set; }

    public void StayAway()
    {
        HasFallen = true;
        Melt();
    }

    protected override void Wake() => collisionChecker.OnEnter += CollisionChecker_OnEnter;

    protected override void Destroyed() => collisionChecker.OnEnter -= CollisionChecker_OnEnter;

    private void Melt() => model.IsOn = collisionChecker.Node.IsOn = false;

    private void CollisionChecker_OnEnter(Collider other)
    {
        if (other.Get<PointToFollow>() is null || !collisionChecker.Node.IsOn)
            return;
        Melt();
        explodeEffect?.Create(Node.Position, Quaternion.Identity).PlayEffect();
        var root = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel?.EnemiesRoot : null;
        var hidden = enemyToSpawn.Create(Node.Position, Turning.FromAngles(spawnEulerAngles), root);
        hidden.comesOnce = true;
        hidden.healthSettings.shouldAddToPool = false; // where the next one of a wave would come from
        hidden.OnKill += () => HasFallen = true;
    }
}
