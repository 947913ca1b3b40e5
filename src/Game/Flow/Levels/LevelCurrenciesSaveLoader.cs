namespace Game;

/// <summary>Keeps the pickups that lie about while a level is left.</summary>
public static class LevelCurrenciesSaveLoader
{
    public static void Save(LevelSavedInfo level)
    {
        if (!ResourcesStorage.IsInstanceExist)
            return;
        level.pickups = [];
        foreach (var resource in ResourcesStorage.Instance.resources)
        {
            if (!resource.Exists())
                continue;
            level.pickups.Add(new LevelCurrencySaveInfo
            {
                currencyType = resource.CurrencyType, amount = resource.Amount, transformInfo = new TransformInfo(resource.Node),
            });
        }
    }

    public static void Load(LevelSavedInfo level)
    {
        foreach (var saved in level.pickups ?? [])
        {
            if (CommonObjectsData.GetCurrencyData(saved.currencyType).resourcePrefab is not { } template || saved.transformInfo is not { } place)
                continue;
            var resource = Pool.Take(template, place.position, place.rotation);
            resource.Initialize(saved.amount, isFromEnemy: false);
            resource.Amount = saved.amount; // it was multiplied when it fell
        }
    }
}
