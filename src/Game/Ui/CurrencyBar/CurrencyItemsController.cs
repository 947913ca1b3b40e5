namespace Game;

/// <summary>The balances at the top of the screen. Each shows an amount of its own, which coins on their way have not reached yet.</summary>
public sealed class CurrencyItemsController : Singleton<CurrencyItemsController>
{
    private readonly Dictionary<CurrencyType, int> shownAmounts = [];
    private readonly HashSet<CurrencyType> shown = [];

    public bool ContainsItem(CurrencyType resourceType) => shownAmounts.ContainsKey(resourceType);
    public bool IsValueShowed(CurrencyType resourceType) => shown.Contains(resourceType);
    public int GetCurrencyUiValue(CurrencyType resourceType) => shownAmounts.GetValueOrDefault(resourceType);

    /// <summary>Where flying icons land, in the world. The item must be there.</summary>
    public Vector3 GetCurrencyItemPosition(CurrencyType resourceType) => Vector3.Zero;

    public void SetValue(CurrencyType resourceType, int amount, bool isInstant) => shownAmounts[resourceType] = amount;

    /// <summary>The balance stays at least until this caller hides it.</summary>
    public void ShowValueBar(
        CurrencyType resourceType, object? id = null, CurrencyBarOrderType order = CurrencyBarOrderType.None,
        bool shouldDisableHide = false, bool canHideOverTime = true)
    {
        shownAmounts.TryAdd(resourceType, CurrencyManager.GetCurrency(resourceType, AddingType.Prefs));
        shown.Add(resourceType);
    }

    /// <summary>It goes when no caller needs it any more, or by force.</summary>
    public void HideValueBar(CurrencyType resourceType, object? id = null, bool isNeedDestroy = false, bool isForceHide = false) =>
        shown.Remove(resourceType);

    public void CreateCurrency(CurrencyType type, bool shouldDisableHide = false) => ShowValueBar(type, null);

    public void CreateCurrencies(IReadOnlyList<CurrencyType> types, bool shouldDisableHide = false)
    {
        foreach (var type in types)
            CreateCurrency(type, shouldDisableHide);
    }

    /// <summary>The whole row.</summary>
    public void ShowCurrencies() { }

    public void HideCurrencies() { }

    /// <summary>For new items; those that are there stay where they are.</summary>
    public void ChangeSortingType(CurrencyBarSortingType type) { }

    public void DeleteItems() => shownAmounts.Clear();

    public void DestroyValueBar(CurrencyType resourceType) => shownAmounts.Remove(resourceType);
}
