namespace Content;

/// <summary>What a level of a tower's card costs and brings, and what each star does to a tower.</summary>
internal static class TowerCards
{
    private const int LevelOfSecondSkill = 4, StarOfWiderSight = 3;

    private static readonly (int Cards, int Money, int Power)[] levels =
    [
        (0, 0, 20), (4, 50, 24), (7, 100, 29), (12, 180, 35), (18, 300, 42),
        (26, 450, 50), (36, 650, 60), (50, 900, 72), (68, 1250, 86), (90, 1700, 103),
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

    /// <summary>Where the grenades of a volley fall, beside their target.</summary>
    private static readonly List<Vector3>[] volleys =
    [
        [default],
        [new(-0.9f, 0, 0), new(0.9f, 0, 0)],
        [new(-0.9f, 0, 0), new(0.9f, 0, 0), new(0, 0, 1.2f)],
        [new(-0.9f, 0, -0.9f), new(0.9f, 0, -0.9f), new(-0.9f, 0, 0.9f), new(0.9f, 0, 0.9f)],
    ];

    private static readonly int[] soldiers = [2, 3, 4, 5], jumps = [2, 3, 4, 5];
    private static readonly Colour[] sparks = [0x6CD4FF, 0x8FA8FF, 0xC08BFF, 0xFFD25A];

    public static TowersRemoteInfo Upgrades => new()
    {
        towerUpgradesList = [.. NewTower.All.Select(static tower => UpgradesOf(tower.Key, tower.Value))],
        cardLevelsInfo = levels.ToLevels(),
        cpFactorBySkillsCount = [0.1f, 0.1f],
    };

    private static TowerUpgrades UpgradesOf(TowerUnitType kind, NewTower tower)
    {
        var upgrades = new TowerUpgrades
        {
            towerUnitType = kind, levelNumberForSecondAbility = LevelOfSecondSkill,
            upgradeMultipliers = [.. multipliers.Select(static multiplier => new UpgradedMultiplier { multiplier = multiplier })],
        };
        for (var i = 0; i < stars.Length; i++)
        {
            switch (kind)
            {
                case TowerUnitType.GrenadeLauncher:
                    Add(upgrades.grenadeLauncherUpgradeInfos, new() { landGrenadeOffsets = volleys[i] });
                    break;
                case TowerUnitType.SoldierBarrack:
                    Add(upgrades.soldierBarrackUpgradeInfos, new() { soldiersCount = soldiers[i] });
                    break;
                case TowerUnitType.TeslaGun:
                    Add(upgrades.teslaGunUpgradeInfos, new() { chainsCount = jumps[i], idleParticlesColor = sparks[i] });
                    break;
                default:
                    Add(upgrades.towerUpgradeInfos, new());
                    break;
            }
        }
        return upgrades;

        void Add<T>(TowerUpgradeList<T> list, T star) where T : RemoteUpgradeInfo
        {
            Fill(star, list.upgrades.Count, tower);
            list.upgrades.Add(star);
        }
    }

    private static void Fill(RemoteUpgradeInfo star, int index, NewTower tower)
    {
        var (damage, damageOfMany, health, rate, criticalChance) = stars[index];
        star.parametersInfo =
        [
            new(CharacterParameterType.Damage, MathF.Round(tower.Damage * (tower.GainsShots ? damageOfMany : damage))),
            new(CharacterParameterType.Health, MathF.Round(tower.Health * health)),
            new(CharacterParameterType.CriticalChance, criticalChance),
        ];
        if (rate is { } share)
            star.parametersInfo.Add(new(CharacterParameterType.FireRate, tower.ShotsPerSecond * share));
        if (index + 1 == StarOfWiderSight)
            (star.isNeedUpgradeZone, star.zoneUpgradeInfo) = (true, new ZoneUpgradeInfo { newScale = 1.2f });
    }
}
