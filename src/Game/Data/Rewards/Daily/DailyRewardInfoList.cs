namespace Game;

/// <summary>The offers of which a slot shows one.</summary>
public sealed class DailyRewardInfoList
{
    public List<DailyRewardInfo> dailyRewardInfos = [];
}
