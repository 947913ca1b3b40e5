namespace Content;

/// <summary>
/// Marks places in the world: where they are, or on the edge of the screen in their direction. It fills the canvas, and its marks hang at its middle.
/// </summary>
public abstract class BaseAlertPanel : Component, IFrameStep
{
    public required ITemplate<UiAlertAnnouncer> uiAlertAnnouncerPrefab;

    /// <summary>Marks stay within this share of an upright screen, and as far from the edges of any other.</summary>
    public float screenBoundsMultiplayer = 0.9f;

    /// <summary>Above and below, other shares keep them clear of bars and buttons.</summary>
    public bool isNeedSpecialYBound;
    public float ySpecialBoundTop, ySpecialBoundBottom;

    /// <summary>Where a mark belongs, from the middle of the canvas.</summary>
    /// <param name="seen">as <see cref="Camera.ToView"/> has it</param>
    public Vector2 FindPlace(Vector3 seen, out bool isInView)
    {
        isInView = seen is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 };
        var way = (new Vector2(seen.X, seen.Y) - new Vector2(0.5f)) * View.CanvasSize;
        if (isInView)
            return way;
        if (seen.Z < 0)
            way = -way; // what lies behind is seen mirrored
        if (way == Vector2.Zero)
            way = -View.CanvasSize;
        var height = !isNeedSpecialYBound ? screenBoundsMultiplayer : way.Y > View.CanvasSize.Y / 2 ? ySpecialBoundTop : ySpecialBoundBottom;
        var margins = View.Column * (Vector2.One - new Vector2(screenBoundsMultiplayer, height)); // as wide in any window
        var toEdge = (View.CanvasSize - margins) / 2 / Vector2.Abs(way);
        return way * MathF.Min(toEdge.X, toEdge.Y);
    }

    void IFrameStep.FrameStep() => DrawPointers();

    protected abstract void DrawPointers();

    protected UiAlertAnnouncer CreateAnnouncer() => uiAlertAnnouncerPrefab.Create(Node);

    protected void ChangeAlertPosition(UiAlertAnnouncer announcer, Vector3 place)
    {
        if (Cameras.Main is { } camera)
            announcer.Put(FindPlace(camera.ToView(place), out var isInView), isInView);
    }
}
