namespace Game;

/// <summary>The hours that can be taken at once. The date is in its binary form.</summary>
public sealed class QuickRewardSaveInfo
{
    public long lastUpdateTime;
    public int takeRewardLeft;

    /// <summary>What the next ones bring, if that is decided already.</summary>
    public List<StoreIdleReward>? storeIdleRewards;
}
