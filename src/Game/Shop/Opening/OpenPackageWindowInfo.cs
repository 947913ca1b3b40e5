namespace Game;

/// <summary>What came out of one or several packages, in the order in which it came.</summary>
public sealed class OpenPackageWindowInfo : BaseWindowInfo
{
    public readonly List<PlayerUnitType> openedUnits = [];
    public readonly OrderedDictionary<PlayerUnitType, int> characterUpgradeCards = [];
    public readonly OrderedDictionary<TowerUnitType, int> towerUpgradeCards = [];
    public readonly List<BaseSkillSettings> towerSkills = [];
    public readonly OrderedDictionary<CurrencyType, int> addedCurrencyValues = [];

    public PackageType packageType;
    public OpenPackageView? openPackageView;

    /// <summary>Shows the package while it is opened.</summary>
    public IPicture? packageRenderTexture;

    /// <summary>What the boost may multiply.</summary>
    public List<PackageRewardType> availableRewardTypesForBoost = [];
}
