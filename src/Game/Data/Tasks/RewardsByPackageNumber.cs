namespace Game;

/// <summary>The lists of which a reward slot gives one. Slots count from 1.</summary>
public sealed class RewardsByPackageNumber
{
    public int packageNumber;
    public List<RewardInfoList<PackageRewardInfo>> rewardInfoLists = [];
}
