using SkiaSharp;

namespace Content;

/// <summary>Four-pointed sparks that twinkle here and there.</summary>
public sealed class Sparks : Film
{
    private readonly record struct Spark(float X, float Y, float Pace, float Phase, float Size);

    private static readonly SKPath shape = SKPath.ParseSvgPathData("M0 -1 Q0 0 1 0 Q0 0 0 1 Q0 0 -1 0 Q0 0 0 -1 Z");

    private readonly Spark[] sparks;
    private readonly SKPaint paint;
    private readonly float size;

    public Sparks(Colour colour, int count, float size = 20)
    {
        this.size = size;
        paint = new SKPaint { IsAntialias = true, Color = colour.ToSk() };
        var random = new Random(7);
        sparks = new Spark[count];
        for (var i = 0; i < count; i++)
        {
            sparks[i] = new Spark(X: random.NextSingle(), Y: random.NextSingle(),
                Pace: 0.5f + 0.5f * random.NextSingle(), Phase: random.NextSingle(), Size: 0.4f + 0.6f * random.NextSingle());
        }
    }

    protected override float Bleed => size;

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        foreach (var spark in sparks)
        {
            var radius = size * spark.Size * MathF.Sin((Time * spark.Pace + spark.Phase) % 1 * MathF.PI);
            if (radius < 1)
                continue;
            canvas.Save();
            canvas.Translate(room.Left + room.Width * spark.X, room.Top + room.Height * spark.Y);
            canvas.Scale(radius);
            canvas.DrawPath(shape, paint);
            canvas.Restore();
        }
    }
}
