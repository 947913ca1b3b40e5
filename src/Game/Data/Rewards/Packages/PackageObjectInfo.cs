namespace Game;

/// <summary>A package of the shop, as remote configuration describes it.</summary>
public sealed class PackageObjectInfo : BasePackageObjectInfo
{
    public PackLabelInfo? packLabelInfo;

    /// <summary>Openings that cost nothing, counted from 1.</summary>
    public List<int> freeOpenings = [];
    public bool isVisibleInShop = true;
    public bool isTowerPackage;
    public bool isSpecial;

    /// <summary>Hours, minutes and seconds.</summary>
    public Vector3 delayTimeBetweenOffer;
    public bool isFreeAfterTime;

    /// <summary>Seconds.</summary>
    public int delayForFreePackage;
    public bool isLimitedAdsAvailable;
    public int limitedAdsCount;

    /// <summary>Seconds.</summary>
    public int limitedAdsRefreshingDelay;
    public HiddenRewardInfoList? hiddenRewardList;
    public bool hasGuaranteedReward;
    public RewardInfoList<PackageRewardInfo>? guaranteedRewardList;
    public int openingsCountForReward;
    public bool isNeedResetCounterAfterGettingReward;
    public bool hasLimitedReward;
    public RewardInfoList<LimitedRewardInfo> limitedRewardList = [];
    public List<PlayerUnitType>? unavailableCardsTypes;
    public List<PlayerUnitType>? unavailableUpgradeCardsTypes;
    public List<PlayerUnitType> availableCardsTypes = [];
    public List<PlayerUnitType> availableUpgradeCardsTypes = [];

    public List<PlayerUnitType> AvailableCardsTypes => FillIfEmpty(ref availableCardsTypes, unavailableCardsTypes);
    public List<PlayerUnitType> AvailableUpgradeCardsTypes => FillIfEmpty(ref availableUpgradeCardsTypes, unavailableUpgradeCardsTypes);

    public static List<PlayerUnitType> GetAvaliableUnitsList(List<PlayerUnitType>? unavaliableUnitsList) =>
        Enum.GetValues<PlayerUnitType>().Where(type => type != PlayerUnitType.None && unavaliableUnitsList?.Contains(type) != true).ToList();

    private static List<PlayerUnitType> FillIfEmpty(ref List<PlayerUnitType> available, List<PlayerUnitType>? unavailable)
    {
        if (available.Count == 0)
            available = GetAvaliableUnitsList(unavailable);
        return available;
    }
}
