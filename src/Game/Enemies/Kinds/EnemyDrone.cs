namespace Game;

/// <summary>Hovers over web traps. Its propellers are moves of its figure.</summary>
public sealed class EnemyDrone : Enemy
{
    public override bool ShouldIgnoreWebTrap => true;
}
