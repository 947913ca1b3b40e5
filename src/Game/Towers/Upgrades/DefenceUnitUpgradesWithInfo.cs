namespace Game;

/// <summary>
/// A star has two halves: its price stands here, and what it does to the tower comes with the live balance. There are as many stars as both know of.
/// </summary>
public abstract partial class DefenceUnitUpgradesWithInfo<T> : DefenceUnitUpgrades where T : RemoteUpgradeInfo
{
    /// <summary>One for each star.</summary>
    public List<UpgradeInfo> upgradeInfos = [];

    /// <summary>The tower begins with these values, and not with those of the first star.</summary>
    public bool shouldOverrideStartParameters;
    public T? overridenStartParameters;

    public UpgradeUnitPopup? upgradeUnitPopup;
    public bool isExclusiveFinishUpgrade;
    public FinishUpgradeInfo finishUpgradeInfo = new();
    public bool useFireAreaStencil;

    protected TowerUnitType towerUnitType;

    private List<UpgradeInfo>? currentUpgradeInfos;
    private UpgradedMultiplier? currentUpgradeMultiplier;

    /// <summary>What each star does. Read once.</summary>
    public List<T> RemoteUpgradeInfos { get; private set; } = [];

    public override int UpgradesCount => Math.Min(RemoteUpgradeInfos.Count, UpgradeInfos.Count);

    /// <summary>Under the second balance only the first two stars and the last one are sold.</summary>
    private List<UpgradeInfo> UpgradeInfos => currentUpgradeInfos ??= AbTestController.IsNewLevelsSettings && upgradeInfos.Count > 0
        ? [upgradeInfos[0], .. upgradeInfos.Take(2).Skip(1), upgradeInfos[^1]]
        : upgradeInfos;

    /// <summary>What the level of its card makes of its damage. Read once.</summary>
    protected UpgradedMultiplier CurrentUpgradeMultiplier => currentUpgradeMultiplier ??= FindMultiplier();

    public override void Initialize(TowerUnitType unitType)
    {
        towerUnitType = unitType;
        if (RemoteUpgradeInfos.Count == 0)
            RemoteUpgradeInfos = GetRemoteUpgradeInfos(unitType);
    }

    public override int GetStackAmountByUpgrade(int upgradeIndex) => Find(upgradeIndex)?.stackAmount ?? 0;

    public override int GetUpgradePrice(int upgradeIndex) => Find(upgradeIndex)?.price ?? 0;

    protected static List<T> GetRemoteUpgradeInfos(TowerUnitType type) => TowersInfoManager.FindUpgrades(type) is { } entry ? [.. entry.Stars.Cast<T>()] : [];

    private UpgradeInfo? Find(int index) => index >= 0 && index < UpgradeInfos.Count ? UpgradeInfos[index] : null;

    private UpgradedMultiplier FindMultiplier() => TowersInfoManager.FindUpgrades(towerUnitType) is { upgradeMultipliers: { Count: > 0 } multipliers }
        ? MultiplierAt(multipliers, TowerCardsStorage.GetTowerCardInfo(towerUnitType, false).levelNumber) : new UpgradedMultiplier();

    /// <summary>A level beyond the last one counts as the last.</summary>
    private static UpgradedMultiplier MultiplierAt(List<UpgradedMultiplier> multipliers, int cardLevel) =>
        multipliers[Math.Clamp(cardLevel, 1, multipliers.Count) - 1];
}
