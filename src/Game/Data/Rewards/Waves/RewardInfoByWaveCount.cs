namespace Game;

/// <summary>One entry for each wave of a level.</summary>
public sealed class RewardInfoByWaveCount
{
    public List<WaveRewardInfoList> waveRewardInfos = [];

    public RewardInfoByWaveCount Clone() => new() { waveRewardInfos = waveRewardInfos.ConvertAll(list => list.Clone()) };
}
