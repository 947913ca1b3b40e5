using System.Globalization;

namespace Game;

/// <summary>Follows one stored balance.</summary>
public abstract class CurrencyTaskState : TaskState<TaskSharedInfo>
{
    private int initialValue;

    public override void Initialize(TaskSharedInfo sharedInfo)
    {
        initialValue = CurrencyManager.GetCurrency(TaskInfo.currencyType, AddingType.Prefs);
        CurrencyManager.OnCurrencyPrefsValueChanged += CurrencyManager_OnCurrencyPrefsValueChanged;
    }

    public override void Dispose() => CurrencyManager.OnCurrencyPrefsValueChanged -= CurrencyManager_OnCurrencyPrefsValueChanged;

    public override string GetDescription(string pattern) =>
        string.Format(CultureInfo.InvariantCulture, pattern, Goal, CommonObjectsData.GetCurrencyData(TaskInfo.currencyType).ResourceName);

    /// <summary>What counts of a change, which is above 0 for a gain.</summary>
    protected abstract int Count(int change);

    private void CurrencyManager_OnCurrencyPrefsValueChanged(CurrencyType type, int balance)
    {
        if (type != TaskInfo.currencyType)
            return;
        var counted = Count(balance - initialValue);
        initialValue = balance;
        if (counted > 0)
            Add(counted);
    }
}
