namespace Content;

/// <summary>A row of slots in the shop, and the time until there is something new in them.</summary>
public sealed class DailyRewardPanel : Component
{
    private const TimeConvert Units = TimeConvert.Hours | TimeConvert.Minutes | TimeConvert.Seconds;

    public required Label timeText;
    public required ITemplate<DailyRewardView> dailyRewardViewPrefab;
    public required Node layoutGroup;
    public List<BaseAnimation> animations = [];

    private AnimateFlyObjectsInfo? flyObjectsInfo;

    /// <summary>In the order of the slots.</summary>
    public List<DailyRewardView> DailyRewardViews { get; } = [];

    /// <summary>A table without slots leaves nothing of it.</summary>
    public void Show(AnimateFlyObjectsInfo flight)
    {
        flyObjectsInfo = flight;
        DailyRewards.TryBeginPeriod();
        CreateOffers();
        if (DailyRewardViews.Count == 0)
            Node.Destroy();
        else
            Run(CountDown());
        animations.Show();
    }

    private IEnumerator<Wait> CountDown()
    {
        while (true)
        {
            if (DailyRewards.SecondsLeft is > 0 and var left)
            {
                timeText.Text = LocalizedTexts.GetRefreshesInText(left, Units);
            }
            else
            {
                DailyRewards.TryBeginPeriod();
                HideAndRecreateOffers();
            }
            yield return Wait.RealSeconds(1);
        }
    }

    private void HideAndRecreateOffers()
    {
        var last = DailyRewardViews[^1];
        foreach (var view in DailyRewardViews)
            view.showHideAnimation.Hide(callback: view == last ? CreateOffers : null);
    }

    private void CreateOffers()
    {
        foreach (var view in DailyRewardViews)
            view.Node.Destroy();
        DailyRewardViews.Clear();
        foreach (var offer in DailyRewards.Offers)
        {
            var view = dailyRewardViewPrefab.Create(layoutGroup);
            view.SetInfo(DailyRewardViews.Count, offer, flyObjectsInfo!);
            DailyRewardViews.Add(view);
        }
    }
}
