namespace Engine;

/// <summary>
/// The root of a branch of the interface, as large as the screen: at least 1080 × 1920 units, with (0, 0) at its lower left corner.
/// What lies below it has its place in these units, as touches have.
/// </summary>
public sealed class Canvas : Piece
{
    /// <summary>Higher ones lie above lower ones. Those below 0 take presses only after the panels in the world.</summary>
    public int Order { get; init; }

    /// <summary>Nothing of the world can be seen behind it, so nothing of it needs to be drawn.</summary>
    public bool HidesWorld { get; set; }

    /// <summary>The room that it needs at least. With more than that of the <see cref="View"/> all on it is smaller.</summary>
    public Vector2 Reference
    {
        get;
        set
        {
            field = value;
            Fit();
        }
    } = View.Column;

    internal override void Joined()
    {
        Node.Rect = new Rect(View.CanvasSize.X, View.CanvasSize.Y) { Pivot = Spot.BottomLeft };
        Fit();
    }

    /// <summary>The screen has another shape, perhaps.</summary>
    internal void Fit()
    {
        var scale = MathF.Min(View.CanvasSize.X / Reference.X, View.CanvasSize.Y / Reference.Y);
        Node.LocalScale = new Vector3(scale);
        Rect.Size = View.CanvasSize / scale;
    }

    protected override void Enable()
    {
        Fit();
        Canvases.Add(this);
    }

    protected override void Disable() => Canvases.Remove(this);
}
