namespace Game;

/// <summary>What the player earns while he is away.</summary>
public sealed class RemoteIdleRewardInfo
{
    public bool isEnableIdleReward;
    public int enableIdleRewardLevel;
    public List<IdleRewardInHour> idleRewardInHours = [];
    public int quickRewardTakesAmount;
    public int refreshQuickRewardSeconds;
    public int quickRewardSkipHours;
}
