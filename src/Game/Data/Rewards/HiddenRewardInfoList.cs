namespace Game;

public sealed class HiddenRewardInfoList : ListRecord<HiddenRewardInfo>
{
    public List<HiddenRewardInfo> hiddenRewardInfos = [];

    protected override List<HiddenRewardInfo> Entries => hiddenRewardInfos;
}
