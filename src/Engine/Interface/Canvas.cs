namespace Engine;

/// <summary>
/// The root of a branch of the interface, as large as the view: 1080 × 1920 units with (0, 0) at its lower left corner.
/// What lies below it has its place in these units, as touches have.
/// </summary>
public sealed class Canvas : Piece
{
    /// <summary>Higher ones lie above lower ones. Those below 0 take presses only after the panels in the world.</summary>
    public int Order { get; init; }

    /// <summary>Nothing of the world can be seen behind it, so nothing of it needs to be drawn.</summary>
    public bool HidesWorld { get; set; }

    internal override void Joined()
    {
        if (Node.OwnRect is null)
            Node.Rect = new Rect(View.CanvasSize.X, View.CanvasSize.Y) { Pivot = Spot.BottomLeft };
    }

    protected override void Enable() => Canvases.Add(this);

    protected override void Disable() => Canvases.Remove(this);
}
