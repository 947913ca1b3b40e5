namespace Content;

/// <summary>What a cleared wave has earned: how much of it, or which package.</summary>
internal sealed class WaveRewardShower : Piece
{
    private readonly BaseAnimation[] coming = [Appearing.Grow(), Appearing.Fade()];

    public WaveRewardShower(WaveRewardInfo reward)
    {
        RewardInfo = reward;
        var package = reward.isPackageReward ? CommonObjectsData.GetPackageData(reward.packageType) : null;
        Picture = new Image(package?.iconSprite ?? RewardsHandler.GetRewardSprite(reward.rewardInfo, isHighQuality: true))
        {
            Rect = new Rect(280, 280) { At = Spot.Top },
        };
        Rect = new Rect(440, 390);
        Components.Add([new Group(), .. coming]);
        Children.Add(Picture);
        Children.Add(new Label(package?.PackageName ?? $"+{Amount.Text(reward.rewardInfo.minMaxCount.minValue)}", Lettering.Title.At(72))
        {
            Rect = new Rect(Length.Full, 96) { At = Spot.Bottom },
        });
    }

    public WaveRewardInfo RewardInfo { get; }

    public Image Picture { get; }

    public void Show() => coming.Show();

    public void Hide(Action callback) => coming.Hide(callback: callback);
}
