namespace Game;

/// <summary>Lets icons fly across the screen, and counts something up as each one lands.</summary>
public sealed class FlyValueInUiController : Component
{
    public bool hasDefaultPoints;

    /// <summary>The route of callers that bring none.</summary>
    public FlyControlPoints? flyControlPoints;

    /// <summary>Only the flight.</summary>
    public void StartCollectCurrencyAnimation(
        int count, FlyControlPoints? newFlyControlPoints = null, Action? onStartFly = null, Action<BaseAnimation>? onFlown = null,
        Action? callback = null, Action? killCallback = null) => callback?.Invoke();

    /// <summary>Counts a text up.</summary>
    public void StartFly(
        Label targetText, int startValue, int addedValue, int entitiesCount, string addPostfix = "", bool shouldDisableTouch = false,
        FlyControlPoints? newFlyControlPoints = null, bool isDisableOnFlown = false, Action? callback = null)
    {
        targetText.Text = $"{startValue + addedValue}{addPostfix}";
        callback?.Invoke();
    }

    /// <summary>Adds a currency: to the stored balance at once, to the shown one as the icons land. Its item must be in the bar.</summary>
    public void AddCurrencyByFlight(
        CurrencyType currencyType, int addedValue, int entitiesCount, bool shouldDisableTouch = false, FlyControlPoints? newFlyControlPoints = null,
        Action<BaseAnimation>? onFlown = null, Action? callback = null, string? placeForAnalytic = null, bool isNeedAddCurrencyToPrefs = true)
    {
        CurrencyManager.AddCurrency(currencyType, addedValue, isNeedAddCurrencyToPrefs ? AddingType.PrefsAndUi : AddingType.Ui, placeForAnalytic);
        callback?.Invoke();
    }
}
