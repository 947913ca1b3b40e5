namespace Game;

/// <summary>What one star does to a tower.</summary>
public class RemoteUpgradeInfo
{
    /// <summary>New values, not differences.</summary>
    public List<UpgradedParameterInfo> parametersInfo = [];
    public bool isNeedUpgradeZone;
    public ZoneUpgradeInfo zoneUpgradeInfo = new();
    public bool isNeedChangeFireBullet;
}
