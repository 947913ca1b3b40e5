using SkiaSharp;

namespace Engine;

/// <summary>All canvases that are on, the lowest first.</summary>
public static class Canvases
{
    private static readonly List<Canvas> all = [];

    static Canvases() => App.AtReset(all.Clear);

    /// <summary>Paints the interface onto a canvas that is scaled to 1080 × 1920 units, y down.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Prints.BeginFrame(canvas.TotalMatrix.ScaleX);
        foreach (var layer in all)
            Painter.Paint(canvas, layer.Node, new Vector2(0, View.CanvasSize.Y));
    }

    internal static void Add(Canvas canvas)
    {
        var index = all.FindLastIndex(other => other.Order <= canvas.Order) + 1;
        all.Insert(index, canvas);
    }

    internal static void Remove(Canvas canvas) => all.Remove(canvas);
}
