using SkiaSharp;

namespace Content;

/// <summary>The back of a card: its rarity's frame, and a lit well for the figure. Drawn for a card of <see cref="Card.DesignSize"/>, in any size.</summary>
public sealed class CardFrame(string name, RarityLook look) : IPicture
{
    public string Name { get; } = $"CardFrames/{name}";

    public Vector2 Size => Card.DesignSize;

    public float Bleed => look.Frame.Bleed;

    public void Draw(SKCanvas canvas, SKRect room)
    {
        canvas.Save();
        canvas.Translate(room.Left, room.Top);
        canvas.Scale(room.Width / Size.X, room.Height / Size.Y);
        PanelPainter.Paint(canvas, SKRect.Create(Size.X, Size.Y), look.Frame);
        DrawWell(canvas, SKRect.Create(14, 14, Size.X - 28, 214));
        canvas.Restore();
    }

    private void DrawWell(SKCanvas canvas, SKRect well)
    {
        const float radius = 24;
        using var paint = new SKPaint { IsAntialias = true, Color = look.Dark.ToSk() };
        canvas.DrawRoundRect(well, radius, radius, paint);
        var inner = SKRect.Inflate(well, -3, -3);
        using var shape = new SKRoundRect(inner, radius - 3);
        using var shader = Gradient.Round(new(well.MidX, well.Top + well.Height * 0.42f), well.Height * 0.72f, look.Light, look.Main, look.Dark, 0.55f);
        paint.Shader = shader;
        canvas.DrawRoundRect(shape, paint);
        canvas.Save();
        canvas.ClipRoundRect(shape, antialias: true);
        var light = SKRect.Create(well.MidX, well.Top + well.Height * 0.45f, 0, 0);
        Rays.Draw(canvas, SKRect.Inflate(light, well.Width, well.Width), Colours.White.Fade(0.35f), 12);
        canvas.Restore();
    }
}
