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

    public static void Load() { }

    public static void Clear() => SaveManager.GameCurrencySpawned = null;
}
