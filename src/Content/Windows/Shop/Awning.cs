using SkiaSharp;

namespace Content;

/// <summary>Red and white cloth over a counter, as wide as its rectangle.</summary>
internal sealed class Awning : Painted
{
    private const float Stripe = 120, Scallop = 58;

    public Awning() => CatchesPresses = true;

    protected override float Bleed => 30;

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        var count = (int)MathF.Ceiling(room.Width / Stripe / 2) * 2 + 1;
        var left = room.MidX - count * Stripe / 2;
        var hem = room.Bottom - Scallop;
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < count; i++)
        {
            using var cloth = Strip(left + i * Stripe, room.Top - 20, hem);
            var (top, bottom) = i % 2 == 0 ? (Colours.RedLight, Colours.Red) : (Colours.White, Colours.Sand);
            using var shader = Gradient.Down(new SKRect(room.Left, room.Top, room.Right, room.Bottom), top, bottom);
            canvas.Save();
            canvas.Translate(0, 14);
            paint.Shader = null;
            paint.Style = SKPaintStyle.Fill;
            paint.Color = Colours.Shade.Fade(0.25f).ToSk();
            canvas.DrawPath(cloth, paint);
            canvas.Restore();
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 10;
            paint.Color = Colours.Ink.ToSk();
            canvas.DrawPath(cloth, paint);
            paint.Style = SKPaintStyle.Fill;
            paint.Shader = shader;
            canvas.DrawPath(cloth, paint);
        }
        paint.Shader = null;
    }

    /// <summary>Round at its lower end.</summary>
    private static SKPath Strip(float left, float top, float hem)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(left, top);
        builder.LineTo(left + Stripe, top);
        builder.LineTo(left + Stripe, hem);
        builder.ArcTo(SKRect.Create(left, hem - Scallop, Stripe, Scallop * 2), 0, 180, false);
        builder.Close();
        return builder.Detach();
    }
}
