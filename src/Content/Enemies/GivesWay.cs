namespace Content;

/// <summary>A wreck sinks when one of its own comes, who would else drive through it.</summary>
internal sealed class GivesWay(Collider reach) : EnemyComponent, ITouched
{
    private const float SecondsToSink = 0.8f;

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        reach.IsOn = false;
    }

    public override void Kill() => reach.IsOn = true;

    public override void ModelStartHiding() => reach.IsOn = false;

    void ITouched.Entered(Collider own, Collider other)
    {
        if (other.Get<Enemy>() is not null)
            connectedEnemy.ClearAway(SecondsToSink);
    }
}
