namespace Game;

/// <summary>Also knows all whom its owner can see.</summary>
public sealed class TowerActivator : PlayerActivator
{
    private readonly List<BaseUnit> visibleEnemies = [];

    public override List<BaseUnit> VisibleEnemies => visibleEnemies;
}
