using SkiaSharp;

namespace Content;

/// <summary>Beams from the middle that fade outwards.</summary>
public sealed class Rays(Colour colour, int count = 14) : Painted
{
    protected override void Paint(SKCanvas canvas, SKRect room) => Draw(canvas, room, colour, count);

    public static void Draw(SKCanvas canvas, SKRect room, Colour colour, int count = 14)
    {
        var radius = Math.Max(room.Width, room.Height) / 2;
        using var builder = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var (angle, half) = (MathF.Tau * i / count, MathF.PI / count / 2);
            builder.MoveTo(room.MidX, room.MidY);
            builder.LineTo(room.MidX + radius * MathF.Cos(angle - half), room.MidY + radius * MathF.Sin(angle - half));
            builder.LineTo(room.MidX + radius * MathF.Cos(angle + half), room.MidY + radius * MathF.Sin(angle + half));
            builder.Close();
        }
        using var path = builder.Detach();
        using var shader = Gradient.Round(new(room.MidX, room.MidY), radius, colour, colour.Fade(colour.Alpha * 0.55f), colour.Fade(0), 0.45f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }
}
