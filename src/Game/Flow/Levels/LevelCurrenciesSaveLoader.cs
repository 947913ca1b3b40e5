namespace Game;

/// <summary>Keeps the pickups that lie about while the first level is left.</summary>
public static class LevelCurrenciesSaveLoader
{
    public static void Save()
    {
        var saved = new List<LevelCurrencySaveInfo>();
        foreach (var resource in ResourcesStorage.Instance.resources)
        {
            if (resource.Exists())
                saved.Add(new LevelCurrencySaveInfo { currencyType = resource.CurrencyType, amount = resource.Amount, transformInfo = new TransformInfo(resource.Node) });
        }
        SaveManager.GameCurrencySpawned = saved;
    }

    public static void Load()
    {
        foreach (var (type, amount, place) in SaveManager.GameCurrencySpawned.Select(static saved => (saved.currencyType, saved.amount, saved.transformInfo)))
        {
            if (CommonObjectsData.GetCurrencyData(type).resourcePrefab is not { } template || place is null)
                continue;
            var resource = Pool.Take(template, place.position, place.rotation);
            resource.Initialize(amount, isFromEnemy: false);
            resource.Amount = amount; // it was multiplied when it fell
        }
    }

    public static void Clear() => SaveManager.GameCurrencySpawned = null;
}
