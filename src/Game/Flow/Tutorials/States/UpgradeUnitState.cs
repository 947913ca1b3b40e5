namespace Game;

/// <summary>The player pays for a tower's next star, and for the tower first if that was lost.</summary>
public sealed class UpgradeUnitState(UpgradedTowerController upgradedInGameUnit, BuildUnitStateInfo stateInfo) : BuildUnitState(upgradedInGameUnit, stateInfo)
{
    protected override bool IsGoalReached => upgradedInGameUnit is { IsSpawned: true, Stars: > 1 } || upgradedInGameUnit.IsFullUpgraded;

    protected override void Listen()
    {
        upgradedInGameUnit.IsUpgradeAvailable = true;
        upgradedInGameUnit.OnUpgraded += UpgradedInGameUnit_OnUpgraded;
    }

    protected override void End()
    {
        base.End();
        upgradedInGameUnit.OnUpgraded -= UpgradedInGameUnit_OnUpgraded;
    }

    private void UpgradedInGameUnit_OnUpgraded(int steps) => StateCompleted();
}
