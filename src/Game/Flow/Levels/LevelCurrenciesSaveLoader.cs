namespace Game;

/// <summary>Keeps the pickups that lie about while the first level is left.</summary>
public static class LevelCurrenciesSaveLoader
{
    public static void Save()
    {
        var saved = new List<LevelCurrencySaveInfo>();
        foreach (var resource in ResourcesStorage.Instance.resources)
        {
            if (!resource.Exists())
                continue;
            saved.Add(new LevelCurrencySaveInfo
            {
                currencyType = resource.CurrencyType, amount = resource.Amount, transformInfo = new TransformInfo(resource.Node),
            });
        }
        SaveManager.GameCurrencySpawned = saved;
    }

    public static void Load()
    {
        foreach (var saved in SaveManager.GameCurrencySpawned)
        {
            if (CommonObjectsData.GetCurrencyData(saved.currencyType).resourcePrefab is not { } template || saved.transformInfo is not { } place)
                continue;
            var resource = Pool.Take(template, place.position, place.rotation);
            resource.Initialize(saved.amount, isFromEnemy: false);
            resource.Amount = saved.amount; // it was multiplied when it fell
        }
    }

    public static void Clear() => SaveManager.GameCurrencySpawned = null;
}
