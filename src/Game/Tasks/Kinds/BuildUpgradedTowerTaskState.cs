namespace Game;

/// <summary>Towers built in battle, also those that replace a lost one.</summary>
public sealed class BuildUpgradedTowerTaskState : SpotsTaskState
{
    protected override void Watch(UpgradedTowerController spot) => spot.OnSpawned += Spot_OnSpawned;

    protected override void Forget(UpgradedTowerController spot) => spot.OnSpawned -= Spot_OnSpawned;

    private void Spot_OnSpawned(UpgradedTowerController spot, BaseUnit tower) => AddOne();
}
