namespace Game;

public sealed class UpgradeParameterInfoByUpgradedUnitType
{
    public TowerUnitType upgradedUnitType;
    public IPicture? sprite;
    public string postfix = "";
}
