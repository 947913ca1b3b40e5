namespace Game;

public sealed class IdleRewardInfoList
{
    public List<IdleRewardInfo> idleRewardInfos = [];
}
