namespace Player;

/// <summary>What can be done in one part of the menu.</summary>
internal abstract class Errand(MenuPartType part)
{
    /// <summary>Canvas units by which a notch of the wheel moves a list.</summary>
    private const float Notch = 160;

    public MenuPartType Part => part;

    /// <summary>The tab of the part that is open cannot be pressed.</summary>
    public bool IsOpen => IsHere || MainMenuManager.Instance.GetMenuPartButtonTransform(part) is { IsLocked: false };
    public bool IsHere => MainMenuManager.Instance.CurrentMenuPartType == part;

    /// <summary>Null once nothing is left to do.</summary>
    public abstract Vector2? FindPress();

    /// <summary>There is something to take, or to be done.</summary>
    protected static bool IsMarked(Component thing) => thing.Node.GetBelow<AlertElement>() is not null;

    /// <summary>Null while it cannot be pressed. What a list hides is scrolled into view.</summary>
    protected static Vector2? Reach(CustomButton? key)
    {
        if (key is null || !key.Button.Works)
            return null;
        var point = Eyes.FindMiddle(key.Button);
        if (point is null && key.Node.GetAbove<Scroll>() is { } list)
        {
            var middle = list.Rect.PointAt(Spot.Centre);
            var notches = (key.Node.Rect.PointAt(Spot.Centre).Y - middle.Y) / Notch;
            Finger.Scroll(new Vector2(middle.X, middle.Y), (int)MathF.CopySign(MathF.Ceiling(MathF.Abs(notches)), notches));
        }
        return point;
    }

    /// <summary>Something that stands in the scene.</summary>
    protected static Vector2? Reach(Vector3 place) => Cameras.Main?.ToView(place) is { } view ? new Vector2(view.X, view.Y) * View.CanvasSize : null;
}
