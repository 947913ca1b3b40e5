namespace Game;

public sealed class WaveRewardInfoList
{
    public List<WaveRewardInfo> waveRewardInfos = [];

    public WaveRewardInfoList Clone() => new() { waveRewardInfos = waveRewardInfos.ConvertAll(info => info.Clone()) };
}
