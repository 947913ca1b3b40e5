namespace Game;

/// <summary>Rewards earned while away. Dates are in their binary form.</summary>
public sealed class IdleRewardStoreData
{
    public long lastUpdateRewardTime;
    public long lastClaimRewardTime;
    public List<StoreIdleReward> storeRewards = [];
}
