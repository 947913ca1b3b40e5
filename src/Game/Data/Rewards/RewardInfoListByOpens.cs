namespace Game;

/// <summary>The rewards of one opening, or of all from it on. Openings count from 1.</summary>
public sealed class RewardInfoListByOpens
{
    public int opensCount;
    public RewardInfoList<PackageRewardInfo>? rewardInfoList;
}
