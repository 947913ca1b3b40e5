using System.Globalization;

namespace Game;

/// <summary>Lets icons fly across the screen, and counts something up as each one lands.</summary>
public sealed class FlyValueInUiController : Component
{
    /// <summary>An icon has landed anywhere.</summary>
    public static event Action? OnLanded;

    public bool hasDefaultPoints;

    /// <summary>The route of callers that bring none.</summary>
    public FlyControlPoints? flyControlPoints;

    /// <summary>For flights that are still under way when all is taken apart.</summary>
    private readonly List<Action> killFlyValuesCallback = [];

    static FlyValueInUiController() => App.AtReset(static () => OnLanded = null);

    /// <summary>Only the flight. All icons of a call take the way that its points mark now. Without any to fly it ends at once.</summary>
    public void StartCollectCurrencyAnimation(
        int count, FlyControlPoints? newFlyControlPoints = null, Action? onStartFly = null, Action<BaseAnimation>? onFlown = null,
        Action? callback = null, Action? killCallback = null)
    {
        if (count <= 0 || Route(newFlyControlPoints) is not { } route)
        {
            callback?.Invoke();
            return;
        }
        var (start, end, turn) = (route.startPoint!.Position, route.endPoint!.Position, route.startPoint.Rotation);
        if (killCallback is not null)
            killFlyValuesCallback.Add(killCallback);
        for (var i = 0; i < count; i++)
        {
            var isLast = i == count - 1;
            Tweens.Delay(i * route.delayBetweenItems, () => Fly(isLast)).SetClock(TweenClock.Real).LinkTo(Node);
        }

        void Fly(bool isLast)
        {
            var icon = route.item!.Create(start, turn, Node);
            icon.Show();
            onStartFly?.Invoke();
            var way = new Path().Smooth(start, route.GetRandomControlPointPosition(), end);
            var seconds = route.isTimeBasedFlying ? route.flyTime : way.Length / route.flySpeed;
            icon.Node.Follow(way, seconds).SetEase(route.flyCurve).SetClock(TweenClock.Real).LinkTo(icon.Node).OnDone(() => Arrive(icon, isLast));
        }

        void Arrive(BaseAnimation icon, bool isLast)
        {
            OnLanded?.Invoke();
            icon.Hide(callback: () => Land(icon, isLast));
        }

        void Land(BaseAnimation icon, bool isLast)
        {
            onFlown?.Invoke(icon);
            if (isLast)
            {
                if (killCallback is not null)
                    killFlyValuesCallback.Remove(killCallback);
                callback?.Invoke();
            }
            if (route.isNeedDestroyItem)
                icon.Node.Destroy();
        }
    }

    /// <summary>Counts a text up.</summary>
    public void StartFly(
        Label targetText, int startValue, int addedValue, int entitiesCount, string addPostfix = "", bool shouldDisableTouch = false,
        FlyControlPoints? newFlyControlPoints = null, bool isDisableOnFlown = false, Action? callback = null)
    {
        var (step, remainder) = Share(addedValue, ref entitiesCount, newFlyControlPoints);
        var total = startValue;
        Block(shouldDisableTouch && entitiesCount > 0);
        StartCollectCurrencyAnimation(entitiesCount, newFlyControlPoints, null, Flown, Ended);

        void Flown(BaseAnimation icon)
        {
            if (isDisableOnFlown)
                icon.Node.IsOn = false;
            Add(step);
        }

        void Ended()
        {
            Release();
            Add(remainder);
            callback?.Invoke();
        }

        void Add(int amount)
        {
            total += amount;
            targetText.Text = total.ToString(CultureInfo.InvariantCulture) + addPostfix;
        }
    }

    /// <summary>Adds a currency: to the stored balance at once, to the shown one as the icons land there.</summary>
    /// <param name="newFlyControlPoints">Its end is moved to the balance.</param>
    public void AddCurrencyByFlight(
        CurrencyType currencyType, int addedValue, int entitiesCount, bool shouldDisableTouch = false, FlyControlPoints? newFlyControlPoints = null,
        Action<BaseAnimation>? onFlown = null, Action? callback = null, string? placeForAnalytic = null, bool isNeedAddCurrencyToPrefs = true)
    {
        if (isNeedAddCurrencyToPrefs)
            CurrencyManager.AddCurrency(currencyType, addedValue, AddingType.Prefs, placeForAnalytic);
        if (newFlyControlPoints?.endPoint is { } end && CurrencyItemsController.Instance.ContainsItem(currencyType))
            end.Position = CurrencyItemsController.Instance.GetCurrencyItemPosition(currencyType);
        var (step, remainder) = Share(addedValue, ref entitiesCount, newFlyControlPoints);
        Block(shouldDisableTouch && entitiesCount > 0);
        StartCollectCurrencyAnimation(entitiesCount, newFlyControlPoints, null, Flown, Ended, ShowStoredAmount);

        void Flown(BaseAnimation icon)
        {
            Add(step);
            onFlown?.Invoke(icon);
        }

        void Ended()
        {
            Release();
            Add(remainder);
            callback?.Invoke();
        }

        void Add(int amount) => CurrencyManager.AddCurrency(currencyType, amount, AddingType.Ui, null);

        void ShowStoredAmount() =>
            CurrencyManager.SetCurrency(currencyType, CurrencyManager.GetCurrency(currencyType, AddingType.Prefs), AddingType.Ui);
    }

    protected override void Destroyed()
    {
        foreach (var call in killFlyValuesCallback)
            call();
        Release();
    }

    private FlyControlPoints? Route(FlyControlPoints? given) =>
        (given ?? (hasDefaultPoints ? flyControlPoints : null)) is { item: not null } route ? route : null;

    /// <summary>What each icon brings, and what is left for the end. Where none can fly, that is all of it.</summary>
    private (int Step, int Remainder) Share(int amount, ref int icons, FlyControlPoints? points)
    {
        icons = Route(points) is null ? 0 : Math.Max(0, icons);
        var step = icons == 0 ? 0 : amount / icons;
        return (step, amount - step * icons);
    }

    private void Block(bool isWanted)
    {
        if (isWanted)
            TouchManager.DisableInput(this);
    }

    private void Release()
    {
        if (TouchManager.IsInstanceExist)
            TouchManager.EnableInput(this);
    }
}
