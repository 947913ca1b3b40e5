namespace Game;

public sealed class PackageRewardInfo
{
    public RewardInfo? rewardInfo;

    /// <summary>From 0 to 1, for each opening.</summary>
    public float chance;

    /// <summary>The copy shares the reward.</summary>
    public PackageRewardInfo Clone() => (PackageRewardInfo)MemberwiseClone();
}
