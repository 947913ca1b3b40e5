using SkiaSharp;

namespace Content;

/// <summary>Beams from the middle that fade outwards.</summary>
public sealed class Rays(Colour colour, int count = 14) : Painted
{
    /// <summary>They begin only some way from the middle: something is to be seen there.</summary>
    public bool LeaveMiddle { get; init; }

    protected override void Paint(SKCanvas canvas, SKRect room) => Draw(canvas, room, colour, count, LeaveMiddle);

    public static void Draw(SKCanvas canvas, SKRect room, Colour colour, int count = 14, bool leaveMiddle = false)
    {
        var middle = new SKPoint(room.MidX, room.MidY);
        var radius = Math.Max(room.Width, room.Height) / 2;
        using var builder = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var angle = MathF.Tau * i / count;
            var half = MathF.PI / count / 2;
            builder.MoveTo(middle);
            builder.LineTo(room.MidX + radius * MathF.Cos(angle - half), room.MidY + radius * MathF.Sin(angle - half));
            builder.LineTo(room.MidX + radius * MathF.Cos(angle + half), room.MidY + radius * MathF.Sin(angle + half));
            builder.Close();
        }
        using var path = builder.Detach();
        using var shader = leaveMiddle
            ? Gradient.Ring(middle, radius, colour, clear: 0.16f, full: 0.42f)
            : Gradient.Round(middle, radius, colour, colour.Fade(colour.Alpha * 0.55f), colour.Fade(0), 0.45f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }
}
