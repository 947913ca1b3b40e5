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

    public static Template<UpgradedTowerController> Of(TowerUnitType tower) => All[(int)tower - 1];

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
