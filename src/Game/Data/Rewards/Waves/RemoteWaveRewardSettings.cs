namespace Game;

/// <summary>What each cleared wave earns, by the number of waves that a level has.</summary>
public sealed class RemoteWaveRewardSettings
{
    public bool isEnableWaveRewards;
    public List<RewardInfoByWaveCount> rewardsByWave = [];
}
