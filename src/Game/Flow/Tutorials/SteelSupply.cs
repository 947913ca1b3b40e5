namespace Game;

/// <summary>
/// While the player is told to buy something, waves wait for it. So its price stays in reach: what he has spent elsewhere, or lost, falls beside him.
/// </summary>
internal sealed class SteelSupply(UpgradedTowerController spot)
{
    /// <summary>Seconds. What is just on its way to the player is found the second time.</summary>
    private const float LooksEvery = 1;

    /// <summary>Worth of a pickup.</summary>
    private const int Piece = 12;

    private static readonly MinMaxValue push = new(30, 70);

    private float untilLook = LooksEvery;
    private bool wasMissing;

    public void Tick(float deltaTime)
    {
        untilLook -= deltaTime;
        if (untilLook > 0)
            return;
        untilLook = LooksEvery;
        var missing = FindMissing();
        if (missing > 0 && wasMissing)
            Throw(missing);
        wasMissing = missing > 0 && !wasMissing;
    }

    private int FindMissing()
    {
        var left = spot.neededResourceAmount.GetValueOrDefault(CurrencyType.Steel) - spot.currentResourceAmount.GetValueOrDefault(CurrencyType.Steel);
        left -= CurrencyManager.GetCurrency(CurrencyType.Steel, AddingType.Prefs);
        foreach (var resource in ResourcesStorage.Instance.Resources)
        {
            if (resource.CurrencyType == CurrencyType.Steel)
                left -= resource.Amount;
        }
        foreach (var chest in LevelManager.Instance.CurrentLevel!.ResourcesBuildings)
        {
            if (chest.Exists() && chest is ResourcesBuilding { IsOpened: false, Node.IsActive: true })
                left -= chest.ResourcesToDrop.Where(static drop => drop.CurrencyType == CurrencyType.Steel).Sum(static drop => drop.Total);
        }
        return left;
    }

    private static void Throw(int steel)
    {
        var pieces = (steel + Piece - 1) / Piece;
        var drop = new BaseChest.ResourceToDrop
        {
            resourceToDrop = CommonObjectsData.GetCurrencyData(CurrencyType.Steel).resourcePrefab,
            resourceAmount = (steel + pieces - 1) / pieces, resourcesToDrop = pieces,
        };
        new PickupFan(PlayerController.Instance.GetCenterPosition() + Vector3.UnitY, Vector3.UnitZ, ScatterAngle: 360, push, UpForce: 220, PickDelay: 0.01f)
            .Throw([drop], isFromEnemy: false);
    }
}
