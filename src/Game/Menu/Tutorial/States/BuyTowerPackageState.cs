namespace Game.MetaTutorial;

/// <summary>Opens a package of tower cards. This once it costs nothing, and holds what the next step needs.</summary>
public sealed class BuyTowerPackageState(PackageType packageType, RewardInfoList<PackageRewardInfo> rewardInfoList) : BuyPackageState(packageType)
{
    private readonly List<HiddenRewardInfo> initialHiddenRewards = [];
    private int opening;
    private bool wasFree;

    public override void EnterState()
    {
        base.EnterState();
        if (Package is not { } package)
            return;
        var info = package.packageInfo;
        opening = package.CurrentPackageSavedInfo.openingsCount + 1;
        wasFree = info.freeOpenings.Contains(opening);
        if (!wasFree)
            info.freeOpenings.Add(opening);
        if (info.hiddenRewardList?.hiddenRewardInfos is { } hidden)
        {
            initialHiddenRewards.AddRange(hidden);
            hidden.Clear();
        }
        info.packageRewardInfoOnConcreteOpening.RemoveAll(entry => entry.opensCount == opening);
        info.packageRewardInfoOnConcreteOpening.Add(new() { opensCount = opening, rewardInfoList = rewardInfoList });
        Shop.ShopMenuWindow?.Panels.Find(panel => panel.ConnectedPackageType == packageType)?.Refresh();
    }

    public override void ExitState()
    {
        base.ExitState();
        if (Package?.packageInfo is not { } info)
            return;
        if (!wasFree)
            info.freeOpenings.Remove(opening);
        info.hiddenRewardList?.hiddenRewardInfos.AddRange(initialHiddenRewards);
        initialHiddenRewards.Clear();
    }
}
