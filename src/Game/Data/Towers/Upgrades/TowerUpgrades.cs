namespace Game;

/// <summary>The card levels and the stars of one kind of tower. Of the four lists of stars, only the one of its kind is read.</summary>
public sealed class TowerUpgrades
{
    public TowerUnitType towerUnitType;

    /// <summary>Card level 1 first; as many as the kind has levels.</summary>
    public List<UpgradedMultiplier> upgradeMultipliers = [];

    /// <summary>Rows that hold for this kind in place of the shared ones.</summary>
    public List<CardLevelInfo> overridenCardLevelsInfo = [];
    public TowerUpgradeList<RemoteUpgradeInfo> towerUpgradeInfos = new();
    public TowerUpgradeList<GrenadeLauncherRemoteUpgradeInfo> grenadeLauncherUpgradeInfos = new();
    public TowerUpgradeList<SoldierBarrackRemoteUpgradeInfo> soldierBarrackUpgradeInfos = new();
    public TowerUpgradeList<TeslaGunRemoteUpgradeInfo> teslaGunUpgradeInfos = new();

    /// <summary>From this card level on, the kind has a second slot for skills.</summary>
    public int levelNumberForSecondAbility;

    private Dictionary<int, CardLevelInfo>? overridenCardLevelsInfoDict;

    /// <summary>In the list of its kind.</summary>
    public IReadOnlyList<RemoteUpgradeInfo> Stars => towerUnitType switch
    {
        TowerUnitType.GrenadeLauncher => grenadeLauncherUpgradeInfos.upgrades,
        TowerUnitType.SoldierBarrack => soldierBarrackUpgradeInfos.upgrades,
        TowerUnitType.TeslaGun => teslaGunUpgradeInfos.upgrades,
        _ => towerUpgradeInfos.upgrades,
    };

    public Dictionary<int, CardLevelInfo> OverridenCardLevelsInfoDict => overridenCardLevelsInfoDict ??= CardLevels.ByLevel(overridenCardLevelsInfo);
}
