namespace Content;

/// <summary>Shows one reward of a wave.</summary>
public class WaveRewardShower : Component
{
    public required Image image;
    public List<BaseAnimation> animations = [];

    public WaveRewardInfo RewardInfo { get; private set; } = null!;

    public virtual void Initialize(WaveRewardInfo reward)
    {
        RewardInfo = reward;
        image.Picture = reward.isPackageReward
            ? CommonObjectsData.GetPackageData(reward.packageType).iconSprite : RewardsHandler.GetRewardSprite(reward.rewardInfo, isHighQuality: true);
    }

    public void Show() => animations.Show();

    public void Hide(Action? callback = null) => animations.Hide(callback: callback);
}
