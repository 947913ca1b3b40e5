namespace Game;

/// <summary>Towers made better in the menu, of whatever kind.</summary>
public sealed class UpgradeTowerTaskState : MenuTaskState
{
    public override void Initialize(TaskSquadSharedInfo sharedInfo)
    {
        base.Initialize(sharedInfo);
        TowerCardsStorage.OnTowerUpgraded += TowerCardsStorage_OnTowerUpgraded;
    }

    public override void Dispose() => TowerCardsStorage.OnTowerUpgraded -= TowerCardsStorage_OnTowerUpgraded;

    private void TowerCardsStorage_OnTowerUpgraded(TowerUnitType type) => AddOne();
}
