namespace Game;

/// <summary>What a package costs and holds.</summary>
public class BasePackageObjectInfo
{
    /// <summary>A price in Ads is paid by an advertisement.</summary>
    public CurrencyValue? priceValue;

    /// <summary>Only for these openings.</summary>
    public List<RewardInfoListByOpens> packageRewardInfoOnConcreteOpening = [];

    /// <summary>From these openings on, in rising order.</summary>
    public List<RewardInfoListByOpens> packageRewardInfoByOpensCount = [];
}
