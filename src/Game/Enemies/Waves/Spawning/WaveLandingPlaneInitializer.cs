namespace Game;

internal sealed class WaveLandingPlaneInitializer : InstantiateWaveUnitInitializer
{
    public override BaseUnit Initialize(
        BaseUnit unitEntity, List<Node> enemiesMoveTransforms, Vector3 spawnPosition, float customMoveXOffset, Node baseTransform)
    {
        var plane = (LandingPlaneUnit)base.Initialize(unitEntity, enemiesMoveTransforms, spawnPosition, customMoveXOffset, baseTransform);
        plane.Setup(enemiesMoveTransforms);
        return plane;
    }

    public override string? FindFault(BaseUnit unitEntity, List<Node> enemiesMoveTransforms) =>
        ((LandingPlaneUnit)unitEntity).landingGenerationInfo.Count == 0 ? "that drops nobody" :
        enemiesMoveTransforms.Count < 2 ? "whose way has less than two points" : null;
}
