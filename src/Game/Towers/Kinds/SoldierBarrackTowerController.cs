namespace Game;

/// <summary>A build spot that says itself where the soldiers of its barrack stand.</summary>
public class SoldierBarrackTowerController : UpgradedTowerController
{
    /// <summary>In the order of the barrack's places.</summary>
    public List<Node> overridenPointsToSoldiers = [];

    public override void SpawnUnit(bool isByInitialize)
    {
        base.SpawnUnit(isByInitialize);
        (spawnedUnit as SoldierBarrackUnit)?.ReplaceTransformPoints(overridenPointsToSoldiers);
    }
}
