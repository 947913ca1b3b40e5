using SkiaSharp;

namespace Content;

/// <summary>Points from the screen's edge to something beyond it. Turn its arrow, not the marker.</summary>
public sealed class Marker : Piece
{
    public Marker(IPicture picture, PanelStyle style)
    {
        Rect = new Rect(104, 104);
        Arrow = new Drawn((canvas, room) => DrawTip(canvas, room, style)) { Name = "Arrow", Rect = new Rect(180, 100) };
        Children.Add(Arrow, new Panel(style with { Radius = 52, Depth = 7 }), new Image(picture) { Rect = new Rect(68, 68) { Y = 3 } });
    }

    /// <summary>Points to the right while its node is not turned.</summary>
    public Node Arrow { get; }

    private static void DrawTip(SKCanvas canvas, SKRect room, PanelStyle style)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(room.Right - 8, room.MidY);
        builder.LineTo(room.Right - 56, room.MidY - 36);
        builder.LineTo(room.Right - 56, room.MidY + 36);
        builder.Close();
        using var tip = builder.Detach();
        Outlined.Draw(canvas, tip, style.Ink, style.Bottom);
    }
}
