namespace Game;

/// <summary>A reward that the package does not show and that comes every so many openings.</summary>
public sealed class HiddenRewardInfo
{
    public RewardInfo? rewardInfo;
    public int openingsForHiddenReward;

    /// <summary>Any reward of the same kind starts the count anew.</summary>
    public bool resetHiddenCounterAfterGettingReward;
}
