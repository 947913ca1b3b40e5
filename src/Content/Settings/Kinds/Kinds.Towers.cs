using static Game.UpgradeUnitParameterType;

namespace Content;

public static partial class Kinds
{
    private static OrderedDictionary<TowerUnitType, CommonUpgradedUnitData> Towers =>
        new(Enum.GetValues<TowerUnitType>()[1..].Select(static kind => KeyValuePair.Create(kind, Tower(kind))));

    private static OrderedDictionary<UpgradeUnitParameterType, CommonUpgradeUnitParameterData> TowerParameters => new()
    {
        [Health] = Parameter(Health, Icons.Heart),
        [Damage] = Parameter(Damage, Icons.Damage),
        [RadiusScale] = Parameter(RadiusScale, Icons.Range),
        [RadiusAngle] = Parameter(RadiusAngle, Icons.Angle),
        [BulletCount] = Parameter(BulletCount, Icons.Burst, (TowerUnitType.TeslaGun, Icons.Bolt), (TowerUnitType.GrenadeLauncher, Icons.Blast)),
        [SoldiersCount] = Parameter(SoldiersCount, Icons.Soldier),
        [SoldiersLevel] = Parameter(SoldiersLevel, Icons.Star),
        [FireRate] = Parameter(FireRate, Icons.Rate),
        [CriticalChance] = Parameter(CriticalChance, Icons.Skull),
    };

    private static CommonUpgradedUnitData Tower(TowerUnitType kind)
    {
        var (portrait, card) = (Portraits.Of(kind), Portraits.CardFor(kind));
        return new CommonUpgradedUnitData
        {
            unitKey = Key("tower", kind), upgradedTowerController = TowerSpots.Of(kind),
            towerPreviewData = new()
            {
                visualObject = TowerGhosts.Of(kind), localEulerAnglesInMenu = new Vector3(0, 215, 0), localScale = new Vector3(ScaleInMenu(kind)),
            },
            unitSprite = portrait, upgradeCardWithOutline = card, upgradeCardSmall = card,
        };
    }

    /// <summary>The highest ones must stand back, or they would not fit under their names.</summary>
    private static float ScaleInMenu(TowerUnitType kind) => kind switch
    {
        TowerUnitType.WatcherTower => 0.59f,
        TowerUnitType.TeslaGun or TowerUnitType.SoldierBarrack or TowerUnitType.DroneGun => 0.86f,
        _ => 1,
    };

    /// <param name="special">towers that count something else</param>
    private static CommonUpgradeUnitParameterData Parameter(UpgradeUnitParameterType type, Icon icon, params (TowerUnitType Tower, Icon Icon)[] special)
    {
        var key = Key("tower_parameter", type);
        return new CommonUpgradeUnitParameterData
        {
            postfix = key, mainSprite = icon, isDifferentInfoByUnitType = special.Length > 0,
            upgradeParameterInfoByUpgradedUnitTypeList = new()
            {
                infos = [.. special.Select(own => new UpgradeParameterInfoByUpgradedUnitType
                {
                    upgradedUnitType = own.Tower, sprite = own.Icon, postfix = Key(key, own.Tower),
                })],
            },
        };
    }
}
