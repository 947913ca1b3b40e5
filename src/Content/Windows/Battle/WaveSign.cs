using SkiaSharp;

namespace Content;

/// <summary>Announces a wave across the whole screen, without words: its number between crossed blades, or the boss's skull.</summary>
public sealed class WaveSign : IPicture
{
    private const float DigitSize = 168, BladesAside = 190, SkullSize = 190, Stripe = 56, StripeEdge = 16;

    public static readonly WaveSign Boss = new("Boss", 0xC0202A, "");

    /// <summary>From the first one on.</summary>
    public static readonly WaveSign[] Waves = [.. Enumerable.Range(1, 12).Select(static wave => new WaveSign($"{wave}", 0xE8672A, $"{wave}"))];

    private readonly Colour band;
    private readonly string number;

    private WaveSign(string name, Colour band, string number) => (Name, this.band, this.number) = ($"WaveSigns/{name}", band, number);

    public string Name { get; }

    public Vector2 Size => new(View.CanvasSize.X, 176);

    public float Bleed => 24;

    public void Draw(SKCanvas canvas, SKRect room)
    {
        using (var shader = Gradient.FadingSideways(room, band.Fade(0.92f), 0.24f))
        using (var paint = new SKPaint { Shader = shader })
            canvas.DrawRect(room, paint);
        if (number.Length > 0)
        {
            DrawEdges(canvas, room, Colours.Gold, stripes: false);
            DrawIcons(canvas, room, Icons.Battle, 120, BladesAside);
            DrawNumber(canvas, room);
        }
        else
        {
            DrawEdges(canvas, room, Colours.Gold, stripes: true);
            DrawIcons(canvas, room, Icons.Skull, 110, BladesAside);
            Icons.Skull.Draw(canvas, SKRect.Create(room.MidX - SkullSize / 2, room.MidY - SkullSize / 2, SkullSize, SkullSize));
        }
    }

    private static void DrawEdges(SKCanvas canvas, SKRect room, Colour colour, bool stripes)
    {
        using var shader = Gradient.FadingSideways(room, colour, 0.25f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, StrokeWidth = Stripe * 0.4f };
        foreach (var top in (ReadOnlySpan<float>)[room.Top, room.Bottom - StripeEdge])
        {
            var edge = SKRect.Create(room.Left, top, room.Width, StripeEdge);
            if (!stripes)
            {
                canvas.DrawRect(SKRect.Inflate(edge, 0, -StripeEdge * 0.3f), paint);
                continue;
            }
            canvas.Save();
            canvas.ClipRect(edge);
            for (var x = edge.Left - Stripe; x < edge.Right + Stripe; x += Stripe)
                canvas.DrawLine(x, edge.Bottom + 8, x + 34, edge.Top - 8, paint);
            canvas.Restore();
        }
    }

    private static void DrawIcons(SKCanvas canvas, SKRect room, Icon icon, float size, float aside)
    {
        for (var side = -1; side <= 1; side += 2)
            icon.Draw(canvas, SKRect.Create(room.MidX + side * aside - size / 2, room.MidY - size / 2, size, size));
    }

    private void DrawNumber(SKCanvas canvas, SKRect room)
    {
        using var builder = new SKPathBuilder();
        var right = 0f;
        foreach (var digit in number)
        {
            using var shape = Fonts.Heavy.Trace(digit, DigitSize);
            shape.Transform(SKMatrix.CreateTranslation(right - shape.Bounds.Left, 0));
            builder.AddPath(shape);
            right = shape.Bounds.Right + DigitSize * 0.04f;
        }
        using var digits = builder.Detach();
        digits.Transform(SKMatrix.CreateTranslation(room.MidX - digits.Bounds.MidX, room.MidY - digits.Bounds.MidY));
        using var ink = new SKPaint
        {
            IsAntialias = true, Color = Colours.Ink.ToSk(), Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 22, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.Save();
        canvas.Translate(0, 11);
        canvas.DrawPath(digits, ink);
        canvas.Restore();
        canvas.DrawPath(digits, ink);
        using var shader = Gradient.Down(digits.Bounds, 0xFFFBE0, 0xFFB91F);
        using var face = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(digits, face);
    }
}
