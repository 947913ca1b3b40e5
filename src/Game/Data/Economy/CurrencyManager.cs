namespace Game;

/// <summary>The one door through which a balance changes. Nothing keeps it above 0: ask first.</summary>
public static class CurrencyManager
{
    static CurrencyManager() => App.AtReset(static () => OnCurrencyPrefsValueChanged = null);

    /// <summary>The currency and its new stored amount, after each write.</summary>
    public static event Action<CurrencyType, int>? OnCurrencyPrefsValueChanged;

    /// <summary>The currencies whose changes are reported.</summary>
    public static readonly IReadOnlySet<CurrencyType> trackByAnalityc =
        new HashSet<CurrencyType> { CurrencyType.Money, CurrencyType.Gold, CurrencyType.RewardTicket };

    public static int GetCurrency(CurrencyType type, AddingType addingType) => addingType switch
    {
        AddingType.Prefs or AddingType.PrefsAndUi => SaveManager.GetCurrency(type),
        AddingType.Ui when CurrencyItemsController.IsInstanceExist && CurrencyItemsController.Instance.ContainsItem(type) =>
            CurrencyItemsController.Instance.GetCurrencyUiValue(type),
        AddingType.Ui => SaveManager.GetCurrency(type),
        _ => 0,
    };

    public static void SetCurrency(CurrencyType type, int amount, AddingType addingType)
    {
        var isStored = addingType is AddingType.Prefs or AddingType.PrefsAndUi;
        if (isStored)
            SaveManager.SetCurrency(type, amount);
        if (addingType is AddingType.Ui or AddingType.PrefsAndUi && CurrencyItemsController.IsInstanceExist)
            CurrencyItemsController.Instance.SetValue(type, amount, isInstant: false);
        if (isStored)
            OnCurrencyPrefsValueChanged?.Invoke(type, amount);
    }

    /// <summary>Ends whatever coins on their way have left undone: the balance on the screen is the stored one again.</summary>
    public static void ShowStored(CurrencyType type) => SetCurrency(type, SaveManager.GetCurrency(type), AddingType.Ui);

    public static void AddCurrency(CurrencyType type, int amount, AddingType addingType, string? placeForAnalytic)
    {
        if (addingType is AddingType.Ui or AddingType.PrefsAndUi)
            SetCurrency(type, GetCurrency(type, AddingType.Ui) + amount, AddingType.Ui);
        if (addingType is not (AddingType.Prefs or AddingType.PrefsAndUi))
            return;
        var stored = SaveManager.GetCurrency(type);
        if (amount != 0 && !placeForAnalytic.IsNullOrEmpty() && trackByAnalityc.Contains(type))
            AnalyticsManager.TrackCurrency(type, amount, stored, amount > 0, placeForAnalytic);
        SetCurrency(type, stored + amount, AddingType.Prefs);
    }

    public static void RemoveCurrency(CurrencyType type, int amount, AddingType addingType, string? placeForAnalytics) =>
        AddCurrency(type, -amount, addingType, placeForAnalytics);

    public static void RemoveCurrency(CurrencyValue value, AddingType addingType, string? placeForAnalytics) =>
        RemoveCurrency(value.currencyType, value.currencyValue, addingType, placeForAnalytics);

    public static bool HasCurrencyValue(CurrencyType type, int amount) => SaveManager.GetCurrency(type) >= amount;
    public static bool HasCurrencyValue(CurrencyValue value) => HasCurrencyValue(value.currencyType, value.currencyValue);

    /// <summary>Takes back what was earned since the last wave began. What was spent since stays spent.</summary>
    public static void RemoveLastWaveCurrency()
    {
        var level = LevelManager.LevelInProgress;
        foreach (var loss in level.Earnings.lastWave.Losses)
        {
            loss.currencyValue = Math.Min(loss.currencyValue, SaveManager.GetCurrency(loss.currencyType));
            RemoveCurrency(loss, AddingType.PrefsAndUi, "remove_wave_currency");
            level.Earnings.TakeBack(loss);
        }
        SaveManager.SetLevelSavedInfo(ModesUtility.CurrentMode, level);
    }
}
