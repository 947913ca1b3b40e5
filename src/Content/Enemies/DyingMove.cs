namespace Content;

/// <summary>For a beast that does not fall limp: its figure's own death.</summary>
internal sealed class DyingMove : EnemyComponent
{
    private static readonly Parameter death = "Death";

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        enemy.OnKill -= Die;
        enemy.OnKill += Die;
    }

    private void Die()
    {
        connectedEnemy.Animator!.IsOn = true;
        connectedEnemy.Animator.SetTrigger(death);
    }
}
