namespace Game;

/// <summary>Gives its owner the nearest enemy that he can see.</summary>
public class PlayerActivator : AngledCharacterActivator, IFrameStep
{
    public bool dontChangeEnemyBeforeKill;
    public SphereCollider? sphereCollider;

    protected readonly List<BaseUnit> activeEnemies = [];

    public override float Radius { get; set; }
    public override float MinRadius { get; set; }
    public override float DeactivateAngle { get; set; }

    /// <summary>All who are near, seen or not.</summary>
    public virtual List<BaseUnit> VisibleEnemies => activeEnemies;

    public virtual void FrameStep() { }

    public virtual bool RemoveEnemy(BaseUnit enemy) => activeEnemies.Remove(enemy);

    public virtual void KillPlayer() { }

    public virtual void RespawnPlayer() { }

    public virtual void Deactivate() { }
}
