namespace Game;

/// <summary>What tasks give: always the same rewards, and nobody counts how often.</summary>
public sealed class TasksPackageObject(
    RewardInfoList<PackageRewardInfo> rewardInfoList, List<PlayerUnitType> availableCardsTypes, List<PlayerUnitType> availableUpgradeCardsTypes)
    : IPackageObject<BasePackageObjectInfo>
{
    public PackageType PackageType => PackageType.Tasks;
    public BasePackageObjectInfo? PackageObjectInfo => null;
    public List<PlayerUnitType> AvailableCardsTypes => availableCardsTypes;
    public List<PlayerUnitType> AvailableUpgradeCardsTypes => availableUpgradeCardsTypes;

    public List<RewardInfo> OpenPackage(bool isByLimitedAds, out bool isGuaranteedReward, out bool isHiddenReward)
    {
        isGuaranteedReward = isHiddenReward = false;
        return PackageDraw.Draw(rewardInfoList);
    }

    public RewardInfoList<PackageRewardInfo> GetCurrentPackageRewardInfoList(out bool isGuaranteedReward)
    {
        isGuaranteedReward = false;
        return rewardInfoList;
    }
}
