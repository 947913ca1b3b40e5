namespace Content;

/// <summary>Hangs over a vehicle while it is ridden. When it is empty, the squad walks again.</summary>
internal static class FuelGauge
{
    private const float Width = 170, Height = 34;

    private static readonly BarFill bar = new("Bars/Fuel", Colour.White, new(0.86f, 0.86f, 0.86f));

    /// <summary>For so many seconds of driving.</summary>
    public static FuelController Hang(Node above, float height, float seconds)
    {
        var fill = new Image(bar) { Rect = new Rect(Width - 52, Height - 12) { X = 18 } };
        var panel = new Panel(Panels.Dark with { Radius = Height / 2 })
        {
            Rect = new Rect(Width, Height), Children = { fill, new Image(Icons.Fuel) { Rect = new Rect(44, 44) { At = Spot.Left, X = -4 } } },
        };
        var board = new Signboard("Fuel", new Vector3(0, height, 0), new Vector2(Width + 20, 56), panel);
        var view = new FuelView
        {
            foreground = fill,
            fullFuelLevelColor = Colours.Green, middleFuelLevelColor = Colours.Yellow, lowFuelLevelColor = Colours.Red,
            factorToChangeTargetColor = 0.5f, factorToLowLevelColor = 0.2f,
        };
        board.Node.Components.Add(view);
        board.Node.IsOn = false;
        var fuel = new FuelController { capacity = seconds, wasteSpeed = 1, fuelView = view };
        above.Components.Add(fuel);
        above.Children.Add(board.Node);
        return fuel;
    }
}
