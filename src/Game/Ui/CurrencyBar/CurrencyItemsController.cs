namespace Game;

/// <summary>The balances at the top of the screen. Each shows an amount of its own, which coins on their way have not reached yet.</summary>
public sealed class CurrencyItemsController : Singleton<CurrencyItemsController>
{
    private readonly Dictionary<CurrencyType, BarCurrencyItemInfo> currencyItems = [];

    public ITemplate<BarCurrencyItem>? currencyItemPrefab;

    /// <summary>There from the beginning.</summary>
    public List<CurrencyType> defaultCurrencies = [];

    /// <summary>Shows and hides the whole row.</summary>
    public BaseAnimation? showHideCurrencyAnimation;

    /// <summary>Off, no balance hides itself.</summary>
    public bool canHideCurrencyBars = true;

    /// <summary>0 or less: any number.</summary>
    public int maxCurrencyItems = -1;

    public CurrencyBarSortingType defaultBarSorting = CurrencyBarSortingType.Horizontal;
    public List<CurrencyBarSorting> currencyBarSpawnedSortings = [];

    /// <summary>Where new items go.</summary>
    public CurrencyBarSorting? CurrentSorting { get; private set; }

    public bool ContainsItem(CurrencyType resourceType) => Find(resourceType) is not null;
    public bool IsValueShowed(CurrencyType resourceType) => Find(resourceType) is { IsShowed: true };
    public int GetCurrencyUiValue(CurrencyType resourceType) => Find(resourceType)?.CurrentValue ?? 0;

    /// <summary>Where flying icons land, in the world. The item must be there.</summary>
    public Vector3 GetCurrencyItemPosition(CurrencyType resourceType) => currencyItems[resourceType].barCurrencyItem.FlyUiCurrencyPosition;

    /// <summary>A currency without an item gets one.</summary>
    public void SetValue(CurrencyType resourceType, int amount, bool isInstant)
    {
        if (Find(resourceType) is { } item)
            item.SetValue(amount, isInstant);
        else
            CreateItem(resourceType, amount);
    }

    /// <summary>The balance stays at least until this caller hides it.</summary>
    public void ShowValueBar(
        CurrencyType resourceType, object? id = null, CurrencyBarOrderType order = CurrencyBarOrderType.None,
        bool shouldDisableHide = false, bool canHideOverTime = true)
    {
        if (!currencyItems.ContainsKey(resourceType))
            CreateItem(resourceType, Stored(resourceType), order, shouldDisableHide);
        if (!currencyItems.TryGetValue(resourceType, out var info))
            return;
        if (id is not null)
            info.showCallers.Add(id);
        info.barCurrencyItem.IsHeld = info.showCallers.Count > 0;
        info.barCurrencyItem.Show(canHideOverTime);
    }

    /// <summary>It goes when no caller needs it any more, or by force.</summary>
    public void HideValueBar(CurrencyType resourceType, object? id = null, bool isNeedDestroy = false, bool isForceHide = false)
    {
        if (!currencyItems.TryGetValue(resourceType, out var info))
            return;
        if (id is not null)
            info.showCallers.Remove(id);
        if (!isForceHide && info.showCallers.Count > 0)
            return;
        info.showCallers.Clear();
        info.barCurrencyItem.IsHeld = false;
        info.barCurrencyItem.Hide(isNeedDestroy ? () => DestroyValueBar(resourceType) : null);
    }

    public void CreateCurrency(CurrencyType type, bool shouldDisableHide = false)
    {
        if (showHideCurrencyAnimation is { IsShow: false })
            ShowCurrencies();
        if (Find(type) is not { } item)
            CreateItem(type, Stored(type), shouldDisableHide: shouldDisableHide);
        else if (!item.IsShowed)
            item.Show();
    }

    public void CreateCurrencies(IReadOnlyList<CurrencyType> types, bool shouldDisableHide = false)
    {
        foreach (var type in types)
            CreateCurrency(type, shouldDisableHide);
    }

    /// <summary>The whole row.</summary>
    public void ShowCurrencies() => showHideCurrencyAnimation?.Show();

    public void HideCurrencies() => showHideCurrencyAnimation?.Hide();

    /// <summary>For new items; those that are there stay where they are.</summary>
    public void ChangeSortingType(CurrencyBarSortingType type)
    {
        foreach (var sorting in currencyBarSpawnedSortings)
            sorting.Enable(false);
        CurrentSorting = currencyBarSpawnedSortings.Find(sorting => sorting.BarSortingType == type) ?? CurrentSorting;
        CurrentSorting?.Enable(true);
    }

    public void DeleteItems()
    {
        foreach (var info in currencyItems.Values)
            info.barCurrencyItem.Node.Destroy();
        currencyItems.Clear();
    }

    public void DestroyValueBar(CurrencyType resourceType)
    {
        if (currencyItems.Remove(resourceType, out var info))
            info.barCurrencyItem.Node.Destroy();
    }

    /// <summary>The item itself stays.</summary>
    public void RemoveCurrency(CurrencyType resourceType) => currencyItems.Remove(resourceType);

    /// <summary>Behind all others that are shown, and before the hidden ones.</summary>
    public void SetAsLastActiveSibling(CurrencyType resourceType)
    {
        if (Find(resourceType) is not { } item)
            return;
        var shownOthers = 0;
        foreach (var info in currencyItems.Values)
        {
            if (info.barCurrencyItem.IsShowed && info.barCurrencyItem != item)
                shownOthers++;
        }
        item.Node.Order = shownOthers;
    }

    protected override void Wake()
    {
        ChangeSortingType(defaultBarSorting);
        foreach (var type in defaultCurrencies)
        {
            if (!ContainsItem(type) && Stored(type) is >= 0 and var amount)
                CreateItem(type, amount);
        }
    }

    private static int Stored(CurrencyType type) => CurrencyManager.GetCurrency(type, AddingType.Prefs);

    private BarCurrencyItem? Find(CurrencyType type) => currencyItems.GetValueOrDefault(type)?.barCurrencyItem;

    private void CreateItem(CurrencyType type, int amount, CurrencyBarOrderType order = CurrencyBarOrderType.None, bool shouldDisableHide = false)
    {
        var isFull = maxCurrencyItems > 0 && currencyItems.Count >= maxCurrencyItems;
        if (isFull || CurrentSorting is null || currencyItemPrefab is null)
            return;
        var item = CurrentSorting.SpawnBar(currencyItemPrefab);
        var shouldHide = !shouldDisableHide && canHideCurrencyBars && CommonObjectsData.GetCurrencyData(type).shouldHideCurrencyBar;
        currencyItems[type] = new BarCurrencyItemInfo(item);
        if (order == CurrencyBarOrderType.First)
            item.Node.Order = 0;
        else
            SetAsLastActiveSibling(type);
        item.Initialize(type, amount, shouldHide);
        item.OnAutoDestroyed += RemoveCurrency;
    }

    private sealed class BarCurrencyItemInfo(BarCurrencyItem item)
    {
        public readonly BarCurrencyItem barCurrencyItem = item;
        public readonly HashSet<object> showCallers = new(ReferenceEqualityComparer.Instance);
    }
}
