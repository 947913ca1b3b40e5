namespace Gallery;

/// <summary>What no single template shows.</summary>
internal static class Trials
{
    public static readonly IReadOnlyList<Exhibit> All =
    [
        Trial.Of("Map transition", MapTransitions),
        Trial.Of("Coins to their balance", Flight),
        Trial.Of("Combat power", Power),
        DrillGround.Exhibit,
    ];

    private static (Node, Action) MapTransitions()
    {
        var window = MapTransition.Window.Create();
        var isFromMap = false;
        return (new Node("Nothing"), () => window.Show(new MapTransitionInfo { isFake = true, fromMapToMainScene = isFromMap = !isFromMap }));
    }

    private static (Node, Action) Flight()
    {
        var (from, to, low, high) = (Mark(0, -300), Mark(0, 0), Mark(-380, -100), Mark(380, 400));
        var flight = new FlyValueInUiController();
        var route = new FlyControlPoints { startPoint = from, endPoint = to, minControlPoint = low, maxControlPoint = high };
        var place = new Node("Flight") { Rect = new Rect(), Components = { flight }, Children = { from, to, low, high } };
        var bar = BalanceBar.With(canHide: true, CurrencyType.Money, CurrencyType.Steel, CurrencyType.Gold);
        return (new Node("All") { Rect = new Rect(), Children = { bar, place } }, () =>
        {
            route.item = route.GetFlyObject(CurrencyType.Money);
            flight.AddCurrencyByFlight(CurrencyType.Money, 1280, 10, newFlyControlPoints: route);
        });
    }

    private static (Node, Action) Power()
    {
        var place = new Node("Menu") { Rect = new Rect() };
        return (place, () =>
        {
            var popUp = CombatPower.Window.Create(place);
            popUp.Initialize();
            popUp.Show();
        });
    }

    private static Node Mark(float x, float y) => new("Mark") { Rect = new Rect(0, 0) { X = x, Y = y } };
}
