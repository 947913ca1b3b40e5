namespace Game;

public sealed class DailyRewardPanelInfo
{
    /// <summary>Seconds.</summary>
    public float timeToRefresh;

    /// <summary>One for each slot.</summary>
    public List<DailyRewardInfoList> giveFreeRewardInfos = [];
}
