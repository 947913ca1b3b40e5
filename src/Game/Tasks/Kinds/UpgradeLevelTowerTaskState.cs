namespace Game;

/// <summary>Stars bought in battle.</summary>
public sealed class UpgradeLevelTowerTaskState : SpotsTaskState
{
    protected override void Watch(UpgradedTowerController spot) => spot.OnUpgraded += Spot_OnUpgraded;

    protected override void Forget(UpgradedTowerController spot) => spot.OnUpgraded -= Spot_OnUpgraded;

    private void Spot_OnUpgraded(int steps) => AddOne();
}
