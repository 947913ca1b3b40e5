using SkiaSharp;

namespace Content;

/// <summary>A title on a folded band that reaches over its window's sides.</summary>
public sealed class Ribbon : Piece
{
    public Ribbon(string title, PanelStyle? style = null, float size = 58)
    {
        var band = (style ?? Panels.Orange) with { Radius = 22, Depth = 12 };
        Rect = new Rect(Length.Full, size * 2.15f);
        Title = new Label(title, Lettering.Title.At(size)) { Rect = new Rect(Length.Full - 80, Length.Full) { Y = 5 } };
        Children.Add(
            new Drawn((canvas, room) => DrawTails(canvas, room, band)) { Rect = new Rect(Length.Full + 90, Length.Full + 50) }, new Panel(band), Title);
    }

    public Label Title { get; }

    private static void DrawTails(SKCanvas canvas, SKRect room, PanelStyle style)
    {
        for (var side = -1; side <= 1; side += 2)
        {
            var (outer, inner) = (room.MidX + side * (room.Width / 2 - 11), room.MidX + side * (room.Width / 2 - 91));
            var (top, bottom) = (room.Top + 55, room.Bottom - 5);
            using var builder = new SKPathBuilder();
            builder.MoveTo(inner, top);
            builder.LineTo(outer, top);
            builder.LineTo(outer - side * 28, (top + bottom) / 2);
            builder.LineTo(outer, bottom);
            builder.LineTo(inner, bottom);
            builder.Close();
            using var tail = builder.Detach();
            Outlined.Draw(canvas, tail, style.Ink, style.Lip);
        }
    }
}
