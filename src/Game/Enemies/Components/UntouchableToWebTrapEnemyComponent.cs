namespace Game;

/// <summary>No web holds its enemy.</summary>
public sealed class UntouchableToWebTrapEnemyComponent : EnemyComponent, IWebTrapActivatable
{
    public bool ShouldIgnoreWebTrap => true;

    void IWebTrapActivatable.WebTrapActivated() { }
}
