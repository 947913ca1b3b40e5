namespace Game;

/// <summary>What one cleared wave earns.</summary>
public sealed class WaveRewardInfo
{
    /// <summary>The amount is what the player earns while away in <see cref="idleRewardHourMultiplier"/> hours.</summary>
    public bool isFromIdleReward;
    public float idleRewardHourMultiplier = 1;

    /// <summary>A package is opened instead of <see cref="rewardInfo"/>.</summary>
    public bool isPackageReward;
    public PackageType packageType;
    public RewardInfo rewardInfo = new();

    public bool IsGiveReward => isPackageReward || rewardInfo.packageRewardType != PackageRewardType.None;

    public WaveRewardInfo Clone()
    {
        var copy = (WaveRewardInfo)MemberwiseClone();
        copy.rewardInfo = rewardInfo.Clone();
        return copy;
    }
}
