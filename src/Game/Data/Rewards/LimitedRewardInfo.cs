namespace Game;

/// <summary>At most so many rewards of a kind in so many openings.</summary>
public sealed class LimitedRewardInfo
{
    public PackageRewardType packageRewardType;
    public int maxRewardsCount;
    public int opensCount;
}
