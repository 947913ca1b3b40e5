namespace Game;

/// <summary>The balances at the top of the screen. Each shows an amount of its own, which coins on their way have not reached yet.</summary>
public class CurrencyItemsController : Singleton<CurrencyItemsController>
{
    private readonly Dictionary<CurrencyType, int> shownAmounts = [];
    private readonly HashSet<CurrencyType> shown = [];

    public bool ContainsItem(CurrencyType type) => shownAmounts.ContainsKey(type);
    public bool IsValueShowed(CurrencyType type) => shown.Contains(type);
    public int GetCurrencyUiValue(CurrencyType type) => shownAmounts.GetValueOrDefault(type);
    public void SetValue(CurrencyType type, int amount, bool isInstant) => shownAmounts[type] = amount;

    public void ShowValueBar(CurrencyType type, object id, CurrencyBarOrderType order, bool shouldDisableHide, bool canHideOverTime)
    {
        shownAmounts.TryAdd(type, CurrencyManager.GetCurrency(type, AddingType.Prefs));
        shown.Add(type);
    }

    public void HideValueBar(CurrencyType type, object id, bool isNeedDestroy, bool isForceHide) => shown.Remove(type);
}
