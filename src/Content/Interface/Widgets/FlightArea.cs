namespace Content;

/// <summary>Lies over a screen, and lets pieces fly across it in wide bows.</summary>
public sealed class FlightArea : Piece
{
    private readonly Node lowest = Mark(-420, -200), highest = Mark(420, 500);

    public FlightArea()
    {
        Rect = new Rect();
        Components.Add(Controller);
        Children.Add(lowest, highest);
    }

    public FlyValueInUiController Controller { get; } = new();

    /// <param name="to">none for money that finds its balance by itself</param>
    public FlyControlPoints Route(Template<BaseAnimation> piece, Node from, Node? to = null)
    {
        if (to is null)
            Children.Add(to = Mark(0, 0));
        return new FlyControlPoints { item = piece, startPoint = from, endPoint = to, minControlPoint = lowest, maxControlPoint = highest };
    }

    /// <summary>Of rewards from their pictures to where they are kept.</summary>
    public AnimateFlyObjectsInfo OfRewards() => new() { flyValueInUiController = Controller, flyControlPoints = Route(FlyingPieces.Card, this) };

    private static Node Mark(float x, float y) => new("Mark") { Rect = new Rect(0, 0) { X = x, Y = y } };
}
