namespace Game;

internal sealed class WaveEnemyInitializer : InstantiateWaveUnitInitializer
{
    /// <summary>Without a route it goes straight to the base.</summary>
    public override BaseUnit Initialize(
        BaseUnit unitEntity, List<Node> enemiesMoveTransforms, Vector3 spawnPosition, float customMoveXOffset, Node baseTransform)
    {
        var enemy = (Enemy)base.Initialize(unitEntity, enemiesMoveTransforms, spawnPosition, customMoveXOffset, baseTransform);
        enemy.SetMovementByPoints(enemiesMoveTransforms.Count > 0 ? enemiesMoveTransforms : [baseTransform], customMoveXOffset, false);
        return enemy;
    }
}
