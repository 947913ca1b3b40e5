using SkiaSharp;

namespace Content;

/// <summary>A soft light that fades towards the edges of its rectangle.</summary>
public sealed class Glow(Colour colour) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect room) => Draw(canvas, room, colour);

    public static void Draw(SKCanvas canvas, SKRect room, Colour colour)
    {
        using var shader = Gradient.Round(default, 1, colour, colour.Fade(colour.Alpha * 0.45f), colour.Fade(0), 0.4f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(room.Width / 2, room.Height / 2);
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }
}
