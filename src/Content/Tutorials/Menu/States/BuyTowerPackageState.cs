namespace Content.MetaTutorial;

/// <summary>Opens a package of tower cards. This once it costs nothing, and holds what the next step needs.</summary>
public sealed class BuyTowerPackageState(PackageType separated, PackageType plain, RewardInfoList<PackageRewardInfo> rewardInfoList)
    : BuyPackageState(separated, plain)
{
    private readonly List<HiddenRewardInfo> initialHiddenRewards = [];
    private int opening;
    private bool wasFree, hasGuaranteedRewardInitially;

    /// <summary>The opening that brings what is promised.</summary>
    private int promisedOpening;

    public override void EnterState()
    {
        base.EnterState();
        if (Package is not { } package)
            return;
        var info = package.packageInfo;
        var saved = package.CurrentPackageSavedInfo;
        opening = saved.openingsCount + 1;
        promisedOpening = saved.openingsCountForGuaranteedReward;
        hasGuaranteedRewardInitially = info.hasGuaranteedReward;
        info.hasGuaranteedReward = false;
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
        Shop.ShopMenuWindow?.Cards.Find(card => card.ConnectedPackageType == packageType)?.Refresh();
    }

    public override void ExitState()
    {
        base.ExitState();
        if (Package is not { } package)
            return;
        var info = package.packageInfo;
        if (hasGuaranteedRewardInitially)
            KeepPromise(package);
        if (!wasFree)
            info.freeOpenings.Remove(opening);
        info.hiddenRewardList?.hiddenRewardInfos.AddRange(initialHiddenRewards);
        initialHiddenRewards.Clear();
    }

    /// <summary>One opening later, if it was due just now.</summary>
    private void KeepPromise(PackageObject package)
    {
        var saved = package.CurrentPackageSavedInfo;
        saved.openingsCountForGuaranteedReward = Math.Max(promisedOpening, saved.openingsCount + 1);
        package.packageInfo.hasGuaranteedReward = true;
        package.CurrentPackageSavedInfo = saved;
    }
}
