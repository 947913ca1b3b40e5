namespace Content;

/// <summary>What a level of a tower's card costs and brings, and what each star does to a tower.</summary>
internal static class TowerCards
{
    private const int LevelOfSecondSkill = 4, StarOfWiderSight = 3;

    private static readonly (int Cards, int Money, int Power)[] levels =
    [
        (0, 0, 20), (4, 50, 24), (7, 100, 29), (12, 180, 35), (18, 300, 42),
        (26, 450, 50), (36, 650, 60), (50, 1100, 72), (68, 1800, 86), (90, 2900, 103),
    ];

    /// <summary>Of the damage, by the level of the card.</summary>
    private static readonly float[] multipliers = [1, 1.12f, 1.25f, 1.4f, 1.57f, 1.76f, 1.97f, 2.21f, 2.48f, 2.77f];

    /// <summary>
    /// Star by star, as shares of a new tower's values. Towers whose shots grow in number gain less damage by each.
    /// The last star has no rate: its crown already makes the tower faster.
    /// </summary>
    private static readonly (float Damage, float DamageOfMany, float Health, float? Rate, float CriticalChance)[] stars =
    [
        (1, 1, 1, 1, 0.05f),
        (1.7f, 1.15f, 1.4f, 1, 0.05f),
        (2.6f, 1.3f, 1.9f, 1.2f, 0.1f),
        (3.6f, 1.45f, 2.5f, null, 0.15f),
    ];

    /// <summary>What a better kind counts beside a machine gun of the same level.</summary>
    private static readonly Dictionary<TowerUnitType, float> worths = new()
    {
        [TowerUnitType.WatcherTower] = 1.3f,
        [TowerUnitType.PillBox] = 1.3f,
        [TowerUnitType.HowitzerCannon] = 1.2f,
        [TowerUnitType.TeslaGun] = 1.2f,
        [TowerUnitType.DroneGun] = 1.2f,
        [TowerUnitType.MissileLauncher] = 1.4f,
        [TowerUnitType.LaserGun] = 1.6f,
    };

    public static TowersRemoteInfo Upgrades => new()
    {
        towerUpgradesList = [.. TowerKinds.All.Select(UpgradesOf)],
        cardLevelsInfo = levels.ToLevels(),
        cpFactorBySkillsCount = [0.1f, 0.1f],
    };

    private static TowerUpgrades UpgradesOf(TowerKind kind)
    {
        var upgrades = new TowerUpgrades
        {
            towerUnitType = kind.Type, levelNumberForSecondAbility = LevelOfSecondSkill,
            overridenCardLevelsInfo = worths.TryGetValue(kind.Type, out var worth) ? levels.ToLevels(worth) : [],
            upgradeMultipliers = [.. multipliers.Select(static multiplier => new UpgradedMultiplier { multiplier = multiplier })],
        };
        for (var star = 1; star <= stars.Length; star++)
            Fill(kind.Stars.Add(star, upgrades), star, kind);
        return upgrades;
    }

    private static void Fill(RemoteUpgradeInfo upgrade, int star, TowerKind kind)
    {
        var (first, (damage, damageOfMany, health, rate, criticalChance)) = (kind.FirstStar, stars[star - 1]);
        upgrade.parametersInfo =
        [
            new(CharacterParameterType.Damage, MathF.Round(first.Damage * (kind.Stars.AddShots ? damageOfMany : damage))),
            new(CharacterParameterType.Health, MathF.Round(first.Health * health)),
            new(CharacterParameterType.CriticalChance, criticalChance),
        ];
        if (rate is { } share)
            upgrade.parametersInfo.Add(new(CharacterParameterType.FireRate, first.ShotsPerSecond * share));
        upgrade.isNeedChangeFireBullet = star == TowerKind.StarOfHeavyShots && kind.Heavy is not null;
        if (star == StarOfWiderSight)
            (upgrade.isNeedUpgradeZone, upgrade.zoneUpgradeInfo) = (true, new ZoneUpgradeInfo { newScale = 1.2f });
    }
}
