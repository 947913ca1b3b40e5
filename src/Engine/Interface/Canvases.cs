using SkiaSharp;

namespace Engine;

/// <summary>All canvases that are on, the lowest first.</summary>
public static class Canvases
{
    private static readonly List<Canvas> all = [];

    static Canvases() => App.AtReset(all.Clear);

    /// <summary>
    /// Set where the processor plays the graphics card: it paints pictures of things much faster by itself than by way of OpenGL.
    /// </summary>
    public static bool PaintsInMemory { get; set; }

    /// <summary>By which the interface comes onto the screen. A canvas that only takes notes of what is painted does not know it.</summary>
    public static GRContext? Context { get; set; }

    public static bool HideWorld => all.Exists(static canvas => canvas.HidesWorld);

    /// <summary>Paints the interface onto a canvas that is scaled to the units of the interface, y down.</summary>
    public static void Paint(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(0, View.CanvasSize.Y);
        var place = canvas.TotalMatrix.ToNumerics();
        Prints.BeginFrame(place.M11);
        foreach (var layer in all)
        {
            var branch = layer.Rect.Branch;
            branch.Inspect();
            branch.Paint(canvas, place, canvas.DeviceClipBounds);
        }
        canvas.Restore();
    }

    /// <summary>For pictures that are drawn with OpenGL in the middle of painting.</summary>
    internal static void ForgetOpenGlState() => Context?.ResetContext();

    /// <summary>
    /// Who catches a press at this point of the canvas: windows first, then panels in the world, then what lies behind them.
    /// Nobody does beside it, where keys wait that have slid away, and no window covers them.
    /// </summary>
    public static Node? Find(Vector2 point)
    {
        if (Vector2.Clamp(point, Vector2.Zero, View.CanvasSize) != point)
            return null;
        var index = all.Count - 1;
        Node? found = null;
        for (; found is null && index >= 0 && all[index].Order >= 0; index--)
            found = HitTest.Find(all[index].Node, new Vector3(point, 0));
        found ??= WorldPanel.Find(point);
        for (; found is null && index >= 0; index--)
            found = HitTest.Find(all[index].Node, new Vector3(point, 0));
        return found;
    }

    /// <summary>Whether a press there would come to this node, or to something on it.</summary>
    public static bool IsOpen(Vector2 point, Node node)
    {
        for (var pressed = Find(point); pressed is not null; pressed = pressed.Parent)
        {
            if (pressed == node)
                return true;
        }
        return false;
    }

    /// <summary>Lays everything out anew for another size of the screen.</summary>
    internal static void Fit() => all.ForEach(static canvas => canvas.Fit());

    /// <summary>Everything finds its place anew.</summary>
    internal static void Unsettle() => all.ForEach(static canvas => canvas.Node.Unsettle());

    internal static void Add(Canvas canvas)
    {
        var index = all.FindLastIndex(other => other.Order <= canvas.Order) + 1;
        all.Insert(index, canvas);
    }

    internal static void Remove(Canvas canvas) => all.Remove(canvas);
}
