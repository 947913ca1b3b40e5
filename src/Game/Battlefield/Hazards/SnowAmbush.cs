namespace Game;

/// <summary>A mound in which an enemy waits. It bursts when the squad comes near.</summary>
public sealed class SnowAmbush : Component
{
    public required ITemplate<Enemy> enemyToSpawn;

    /// <summary>Where he looks, in degrees.</summary>
    public Vector3 spawnEulerAngles;
    public required TriggerCollisionChecker collisionChecker;
    public ITemplate<EffectHandler>? explodeEffect;

    /// <summary>The mound.</summary>
    public required Node model;

    protected override void Wake() => collisionChecker.OnEnter += CollisionChecker_OnEnter;

    protected override void Destroyed() => collisionChecker.OnEnter -= CollisionChecker_OnEnter;

    private void CollisionChecker_OnEnter(Collider other)
    {
        if (other.Get<PointToFollow>() is null || !collisionChecker.Node.IsOn)
            return;
        model.IsOn = collisionChecker.Node.IsOn = false;
        explodeEffect?.Create(Node.Position, Quaternion.Identity).PlayEffect();
        var root = LevelManager.IsInstanceExist ? LevelManager.Instance.CurrentLevel?.EnemiesRoot : null;
        enemyToSpawn.Create(Node.Position, Turning.FromAngles(spawnEulerAngles), root);
    }
}
