namespace Game;

/// <summary>A spot, and whether the player can pay its next step now.</summary>
public sealed class UpgradedTowerInfo(UpgradedTowerController upgradedTowerController)
{
    public readonly UpgradedTowerController upgradedTowerController = upgradedTowerController;
    public bool isReadyToUpgrade;
}
