namespace Game;

/// <summary>An earned reward with the fraction that is still growing.</summary>
public sealed class StoreIdleReward
{
    public RewardInfo? rewardInfo;
    public float amount;
}
