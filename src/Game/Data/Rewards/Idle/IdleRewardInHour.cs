namespace Game;

public sealed class IdleRewardInHour
{
    public float defaultAmountInHour;
    public List<IdleRewardInfo> idleRewardInfos = [];
    public List<LevelToIdleReward> levelToIdleRewards = [];
}
