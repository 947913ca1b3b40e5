namespace Game;

public sealed class UpgradeParameterInfoByUpgradedUnitTypeList
{
    public List<UpgradeParameterInfoByUpgradedUnitType> infos = [];
}
