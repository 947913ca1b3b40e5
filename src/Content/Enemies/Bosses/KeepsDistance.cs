namespace Content;

/// <summary>A boss too long for his round body waits, or he would drive into the one before him.</summary>
internal sealed class KeepsDistance : EnemyComponent, ITouched, IFrameStep
{
    /// <summary>Metres between their middles from which he follows again: more than those at which he sees the other.</summary>
    public required float Enough { get; init; }

    /// <summary>Whom he waits for.</summary>
    private Enemy? ahead;

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        ahead = null;
    }

    void IFrameStep.FrameStep()
    {
        if (ahead is null || (ahead.Exists() && ahead.IsAlive && Vector3.Distance(ahead.Position, connectedEnemy.Position) < Enough))
            return;
        ahead = null;
        connectedEnemy.Changes.TakeBack(this);
    }

    /// <summary>Where two roads meet, each may have the other before him: the first to see it waits.</summary>
    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<Enemy>() is not { IsAlive: true, IsBoss: true } boss || boss == connectedEnemy
            || boss.GetEnemyComponent<KeepsDistance>()?.ahead == connectedEnemy)
            return;
        ahead = boss;
        connectedEnemy.Changes.Give(this, speed: 0);
    }
}
