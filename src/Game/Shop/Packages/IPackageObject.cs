namespace Game;

/// <summary>Something that can be opened for rewards.</summary>
public interface IPackageObject<out T> where T : BasePackageObjectInfo
{
    PackageType PackageType { get; }

    /// <summary>Null for one that is no ware of the shop.</summary>
    T? PackageObjectInfo { get; }

    /// <summary>Soldiers that it may give as new cards.</summary>
    List<PlayerUnitType> AvailableCardsTypes { get; }

    /// <summary>Soldiers that it may give upgrade cards of.</summary>
    List<PlayerUnitType> AvailableUpgradeCardsTypes { get; }

    /// <param name="isByLimitedAds">One of the openings that an advertisement pays for.</param>
    List<RewardInfo> OpenPackage(bool isByLimitedAds, out bool isGuaranteedReward, out bool isHiddenReward);

    /// <summary>What the next opening may give.</summary>
    RewardInfoList<PackageRewardInfo> GetCurrentPackageRewardInfoList(out bool isGuaranteedReward);
}
