using SkiaSharp;

namespace Content;

/// <summary>Small fires that flicker, with the outline that icons have.</summary>
/// <param name="places">the foot of each in shares of the rectangle, from its upper left corner, and its height in units</param>
public sealed class Flames(params Vector3[] places) : Film
{
    private const float InkWidth = 0.13f, Beat = 7;

    private static readonly SKPath tongue = SKPath.ParseSvgPathData("M0 0 C-0.42 0 -0.46 -0.36 -0.28 -0.56 C-0.22 -0.44 -0.16 -0.42 -0.12 -0.5 "
        + "C-0.12 -0.74 0 -0.86 0.1 -1 C0.1 -0.8 0.2 -0.7 0.3 -0.56 C0.46 -0.34 0.42 0 0 0 Z");

    private static readonly (float Size, Colour Colour)[] layers = [(1, Colours.Orange), (0.72f, Colours.Yellow), (0.42f, Colours.Cream)];

    private readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var sway = MathF.Sin(Time * Beat + i * 2);
            var height = places[i].Z * (1 + 0.09f * MathF.Sin(Time * Beat * 1.7f + i));
            canvas.Save();
            canvas.Translate(room.Left + room.Width * places[i].X, room.Top + room.Height * places[i].Y);
            canvas.Skew(0.1f * sway, 0);
            canvas.Scale(places[i].Z, height);
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = InkWidth;
            paint.Color = Colours.Ink.ToSk();
            canvas.DrawPath(tongue, paint);
            paint.Style = SKPaintStyle.Fill;
            foreach (var (size, colour) in layers)
            {
                canvas.Save();
                canvas.Scale(size);
                paint.Color = colour.ToSk();
                canvas.DrawPath(tongue, paint);
                canvas.Restore();
            }
            canvas.Restore();
        }
    }
}
