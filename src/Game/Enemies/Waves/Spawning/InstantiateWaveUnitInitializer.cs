namespace Game;

/// <summary>Takes units from their pools.</summary>
internal abstract class InstantiateWaveUnitInitializer : BaseWaveUnitInitializer
{
    public override BaseUnit Initialize(
        BaseUnit unitEntity, List<Node> enemiesMoveTransforms, Vector3 spawnPosition, float customMoveXOffset, Node baseTransform)
    {
        var unit = Pool.Take((ITemplate<BaseUnit>)unitEntity.Node.Template!, spawnPosition);
        unit.Initialize();
        unit.Respawn(false);
        return unit;
    }
}
