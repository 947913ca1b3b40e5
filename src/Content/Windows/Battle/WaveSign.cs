using SkiaSharp;

namespace Content;

/// <summary>Announces a wave across the whole screen, without words: its number between crossed blades, or the boss's skull.</summary>
public sealed class WaveSign : IPicture
{
    private const float DigitSize = 168, SkullSize = 190, PairSize = 116, PairAside = 190, EdgeHeight = 16, Stripe = 56, StripeSpeed = 60;

    public static readonly WaveSign Boss = new("Boss", 0xC0202A, "");

    /// <summary>From the first one on.</summary>
    public static readonly WaveSign[] Waves = [.. Enumerable.Range(1, 12).Select(static wave => new WaveSign($"{wave}", 0xE8672A, $"{wave}"))];

    private readonly Colour band;
    private readonly string number;

    private WaveSign(string name, Colour band, string number)
    {
        Name = $"WaveSigns/{name}";
        this.band = band;
        this.number = number;
    }

    public string Name { get; }

    public Vector2 Size => new(View.CanvasSize.X, 176);

    public float Bleed => 24;

    public bool IsMoving => this == Boss;

    public void Draw(SKCanvas canvas, SKRect room)
    {
        using (var shader = Gradient.FadingSideways(room, band.Fade(0.92f), 0.24f))
        using (var paint = new SKPaint { Shader = shader })
            canvas.DrawRect(room, paint);
        DrawEdges(canvas, room);
        DrawPair(canvas, room, this == Boss ? Icons.Skull : Icons.Battle);
        if (this == Boss)
            Icons.Skull.Draw(canvas, SKRect.Create(room.MidX - SkullSize / 2, room.MidY - SkullSize / 2, SkullSize, SkullSize));
        else
            DrawNumber(canvas, room);
    }

    /// <summary>Lines of gold; for the boss, stripes that run.</summary>
    private void DrawEdges(SKCanvas canvas, SKRect room)
    {
        using var shader = Gradient.FadingSideways(room, Colours.Gold, 0.25f);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, StrokeWidth = Stripe * 0.4f };
        foreach (var top in (ReadOnlySpan<float>)[room.Top, room.Bottom - EdgeHeight])
        {
            var edge = SKRect.Create(room.Left, top, room.Width, EdgeHeight);
            if (this != Boss)
            {
                canvas.DrawRect(SKRect.Inflate(edge, 0, -EdgeHeight * 0.3f), paint);
                continue;
            }
            canvas.Save();
            canvas.ClipRect(edge);
            for (var x = edge.Left - Stripe * 2 + (float)(Clock.RealSeconds * StripeSpeed % Stripe); x < edge.Right + Stripe; x += Stripe)
                canvas.DrawLine(x, edge.Bottom + 8, x + 34, edge.Top - 8, paint);
            canvas.Restore();
        }
    }

    private static void DrawPair(SKCanvas canvas, SKRect room, Icon icon)
    {
        for (var side = -1; side <= 1; side += 2)
            icon.Draw(canvas, SKRect.Create(room.MidX + side * PairAside - PairSize / 2, room.MidY - PairSize / 2, PairSize, PairSize));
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
