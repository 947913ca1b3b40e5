namespace Content;

/// <summary>Also says how much of it there is, or which package.</summary>
public sealed class WaveRewardTextShower : WaveRewardShower
{
    public required Label labelText;

    public override void Initialize(WaveRewardInfo reward)
    {
        base.Initialize(reward);
        labelText.Text = reward.isPackageReward
            ? CommonObjectsData.GetPackageData(reward.packageType).PackageName : $"+{Amount.Text(reward.rewardInfo.minMaxCount.minValue)}";
    }
}
