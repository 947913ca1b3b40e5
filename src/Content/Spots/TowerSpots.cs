namespace Content;

/// <summary>One build spot for each kind of tower.</summary>
public static class TowerSpots
{
    public static readonly Template<UpgradedTowerController>[] All =
    [
        .. from tower in Enum.GetValues<TowerUnitType>()
           where tower != TowerUnitType.None
           select new Template<UpgradedTowerController>($"Spots/{tower}", () => Build(tower)),
    ];

    /// <summary>In the order of the screens.</summary>
    public static OrderedDictionary<TowerUnitType, CommonUpgradedUnitData> Catalogue => new(All.Select(static spot =>
    {
        var tower = spot.Authored.upgradedUnitType;
        return KeyValuePair.Create(tower, new CommonUpgradedUnitData { unitKey = $"tower_{tower.ToSnakeCase()}", upgradedTowerController = spot });
    }));

    private static Node Build(TowerUnitType tower)
    {
        var upgrades = new DefenceUnitUpgrades();
        return new Node
        {
            Components =
            {
                new ModelView { Model = FieldModels.BuildSpot }, upgrades, new UpgradedTowerController { upgradedUnitType = tower, defenceUnitUpgrades = upgrades },
            },
        };
    }
}
