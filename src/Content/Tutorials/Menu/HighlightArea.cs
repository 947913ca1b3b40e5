namespace Content.MetaTutorial;

/// <summary>What the player is to press: a place on the canvas, and the button there, if it is one.</summary>
public readonly record struct HighlightArea(Vector2 Centre, Vector2 Size, Node? Button = null)
{
    /// <summary>Null for a button that is not there, or cannot be pressed.</summary>
    public static HighlightArea? Of(CustomButton? button)
    {
        if (!button.Exists() || !button.Node.IsActive || button.IsLocked || !button.Button.Works)
            return null;
        var rect = button.Node.Rect;
        var (low, high) = (rect.PointAt(Spot.BottomLeft), rect.PointAt(Spot.TopRight));
        var (middle, size) = ((low + high) / 2, high - low);
        return new(new(middle.X, middle.Y), new(MathF.Abs(size.X), MathF.Abs(size.Y)), button.Node);
    }

    /// <summary>Around points of the world, as the player sees them.</summary>
    public static HighlightArea? Around(params ReadOnlySpan<Vector3> corners)
    {
        if (Cameras.Main is not { } camera)
            return null;
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in corners)
        {
            var seen = camera.ToView(corner);
            var point = new Vector2(seen.X, seen.Y) * View.CanvasSize;
            low = Vector2.Min(low, point);
            high = Vector2.Max(high, point);
        }
        return new((low + high) / 2, high - low);
    }
}
