namespace Content;

/// <summary>What towers can do with each star, what a level of their cards brings, and what it costs.</summary>
internal static class TowerCards
{
    private static readonly (int Cards, int Money, int Power)[] levels =
    [
        (0, 0, 20), (4, 50, 24), (7, 100, 29), (12, 180, 35), (18, 300, 42),
        (26, 450, 50), (36, 650, 60), (50, 900, 72), (68, 1250, 86), (90, 1700, 103),
    ];

    /// <summary>Of the damage, by the level of the card.</summary>
    private static readonly float[] multipliers = [1, 1.12f, 1.25f, 1.4f, 1.57f, 1.76f, 1.97f, 2.21f, 2.48f, 2.77f];

    /// <summary>Shares of the first star's values. A rate of 0 stays as it was.</summary>
    private static readonly (float Damage, float Health, float Rate, float CriticalChance)[] stars =
        [(1, 1, 1, 0.05f), (1.7f, 1.4f, 0, 0.05f), (2.6f, 1.9f, 1.2f, 0.1f), (3.6f, 2.5f, 0, 0.15f)];

    private const int StarOfWiderSight = 3;

    private static readonly Dictionary<TowerUnitType, FirstStar> firstStars = new()
    {
        [TowerUnitType.MachineGun] = new(Damage: 14, ShotsPerSecond: 4, Health: 300),
    };

    public static TowersRemoteInfo Upgrades { get; } = new()
    {
        towerUpgradesList = [.. firstStars.Select(static kind => new TowerUpgrades
        {
            towerUnitType = kind.Key,
            upgradeMultipliers = [.. multipliers.Select(static multiplier => new UpgradedMultiplier { multiplier = multiplier })],
            towerUpgradeInfos = { upgrades = [.. stars.Select((_, i) => StarOf(kind.Value, i + 1))] },
        })],
        cardLevelsInfo = [.. levels.Select(static (row, i) => new CardLevelInfo
        {
            upgradeLevelNumber = i + 1, cardsCount = row.Cards, moneyCount = row.Money, combatPower = row.Power,
        })],
    };

    /// <summary>Damage is that of one bullet.</summary>
    private readonly record struct FirstStar(float Damage, float ShotsPerSecond, float Health);

    private static RemoteUpgradeInfo StarOf(FirstStar first, int number)
    {
        var (damage, health, rate, criticalChance) = stars[number - 1];
        var star = new RemoteUpgradeInfo
        {
            parametersInfo =
            {
                new(CharacterParameterType.Damage, MathF.Round(first.Damage * damage)), new(CharacterParameterType.Health, MathF.Round(first.Health * health)),
                new(CharacterParameterType.CriticalChance, criticalChance),
            },
        };
        if (rate > 0)
            star.parametersInfo.Add(new(CharacterParameterType.FireRate, first.ShotsPerSecond * rate));
        if (number == StarOfWiderSight)
            (star.isNeedUpgradeZone, star.zoneUpgradeInfo) = (true, new ZoneUpgradeInfo { newScale = 1.2f });
        return star;
    }
}
