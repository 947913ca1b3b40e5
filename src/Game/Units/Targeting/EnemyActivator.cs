namespace Game;

/// <summary>Tells an enemy whom it may attack.</summary>
public sealed class EnemyActivator : CharacterActivator, IFrameStep
{
    private readonly List<BaseUnit> activeEnemies = [];

    public override float Radius { get; set; }
    public override float MinRadius { get; set; }
    public List<BaseUnit> VisibleEnemies => activeEnemies;
    public SphereCollider? SphereCollider => Get<SphereCollider>();
    public CapsuleCollider? CapsuleCollider => Get<CapsuleCollider>();

    public void FrameStep() { }

    public void RemoveEnemy(BaseUnit enemy) => activeEnemies.Remove(enemy);

    public void KillPlayer() { }

    public void RespawnPlayer() { }

    public void Deactivate() => activeEnemies.Clear();
}
