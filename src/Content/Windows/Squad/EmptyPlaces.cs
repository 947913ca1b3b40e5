using SkiaSharp;

namespace Content;

/// <summary>Outlines of cards that are still to come, where a row has room for them.</summary>
internal sealed class EmptyPlaces(Grid cards) : Painted, ILateStep
{
    private const float Radius = 40, Inset = 6;

    private static readonly SKPathEffect dashes = SKPathEffect.CreateDash([26, 18], 0);

    private int count;

    /// <summary>In columns, from the middle of the row.</summary>
    private ReadOnlySpan<float> Places => count switch
    {
        0 => [-1.5f, -0.5f, 0.5f, 1.5f],
        1 => [-1, 1],
        2 => [-1.5f, 1.5f],
        _ => [],
    };

    void ILateStep.LateStep() => Change(ref count, cards.Children.Count);

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        using var fill = new SKPaint { Color = Colours.Ink.Fade(0.05f).ToSk(), IsAntialias = true };
        using var edge = new SKPaint
        {
            Color = Colours.Ink.Fade(0.22f).ToSk(), IsAntialias = true, IsStroke = true, StrokeWidth = 5, PathEffect = dashes,
        };
        foreach (var column in Places)
        {
            var left = room.MidX + column * (cards.CellWidth + cards.Gap) - cards.CellWidth / 2;
            var place = SKRect.Create(left, room.Top, cards.CellWidth, cards.CellHeight);
            place.Inflate(-Inset, -Inset);
            canvas.DrawRoundRect(place, Radius, Radius, fill);
            canvas.DrawRoundRect(place, Radius, Radius, edge);
        }
    }
}
