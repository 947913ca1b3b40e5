namespace Game;

/// <summary>The boat lies in the level already.</summary>
internal sealed class WaveLandingBoatInitializer : BaseWaveUnitInitializer
{
    public override BaseUnit Initialize(
        BaseUnit unitEntity, List<Node> enemiesMoveTransforms, Vector3 spawnPosition, float customMoveXOffset, Node baseTransform)
    {
        unitEntity.Node.IsOn = true;
        unitEntity.Initialize();
        return unitEntity;
    }

    public override string? FindFault(BaseUnit unitEntity, List<Node> enemiesMoveTransforms) =>
        ((LandingBoatUnit)unitEntity).enemySettings.Count == 0 ? "without a crew" : null;
}
