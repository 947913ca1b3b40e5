namespace Game;

public class UpgradedTowerController : Component
{
    public TowerUnitType upgradedUnitType;
    public DefenceUnitUpgrades defenceUnitUpgrades = null!;
}
