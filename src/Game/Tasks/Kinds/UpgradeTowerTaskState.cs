namespace Game;

/// <summary>Towers made better in the menu, of whatever kind.</summary>
public sealed class UpgradeTowerTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        FindPart<TowersMenuController>()?.OnTowerUpgraded += TowersMenuController_OnTowerUpgraded;
    }

    public override void Dispose() => FindPart<TowersMenuController>()?.OnTowerUpgraded -= TowersMenuController_OnTowerUpgraded;

    private void TowersMenuController_OnTowerUpgraded(TowerUnitType type) => AddOne();
}
