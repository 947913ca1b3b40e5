namespace Content;

/// <summary>What each star brings to a tower, beside its price and its better numbers.</summary>
public abstract class Stars
{
    /// <summary>Nothing more.</summary>
    public static readonly Stars Plain =
        new Stars<DefenceUnitDefaultUpgrades, RemoteUpgradeInfo>(static balance => balance.towerUpgradeInfos, static _ => new());

    /// <summary>A star adds a grenade, a soldier or a jump, and so less damage.</summary>
    public bool AddShots => this != Plain;

    /// <summary>What the player sees the number of.</summary>
    public Icon? CountedAs { get; init; }

    /// <summary>Adds one to the balance of its kind.</summary>
    /// <param name="star">1 to 4</param>
    internal abstract RemoteUpgradeInfo Add(int star, TowerUpgrades balance);

    /// <summary>Sells them on a build spot.</summary>
    internal abstract DefenceUnitUpgrades Sell(List<UpgradeInfo> prices, UpgradeUnitPopup gains, FinishUpgradeInfo last);
}

/// <param name="list">where the balance has them</param>
/// <param name="make">one of them, from its number on</param>
public sealed class Stars<TUpgrades, TStar>(Func<TowerUpgrades, TowerUpgradeList<TStar>> list, Func<int, TStar> make) : Stars
    where TUpgrades : DefenceUnitUpgradesWithInfo<TStar>, new() where TStar : RemoteUpgradeInfo
{
    /// <summary>Whatever does not stand in the balance.</summary>
    public Action<TUpgrades> Trait { get; init; } = static _ => { };

    internal override RemoteUpgradeInfo Add(int star, TowerUpgrades balance)
    {
        var added = make(star);
        list(balance).upgrades.Add(added);
        return added;
    }

    internal override DefenceUnitUpgrades Sell(List<UpgradeInfo> prices, UpgradeUnitPopup gains, FinishUpgradeInfo last)
    {
        var upgrades = new TUpgrades { upgradeInfos = prices, upgradeUnitPopup = gains, isExclusiveFinishUpgrade = true, finishUpgradeInfo = last };
        Trait(upgrades);
        return upgrades;
    }
}
