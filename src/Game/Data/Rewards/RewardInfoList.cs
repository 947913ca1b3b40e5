namespace Game;

public sealed class RewardInfoList<T> : ListRecord<T>
{
    public List<T> rewardInfos = [];

    protected override List<T> Entries => rewardInfos;
}
