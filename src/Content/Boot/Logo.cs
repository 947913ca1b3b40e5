using SkiaSharp;

namespace Content;

/// <summary>The game's name: TIN in metal, its I under a helmet, over BRIGADE in gold.</summary>
public sealed class Logo : IPicture
{
    public static readonly Logo Shown = new();

    private const float Width = 1040, Depth = 20, Body = 30, Line = 12;

    private static readonly Colour[] tin = [0xFFFFFF, 0xC9D8E6, 0x8FA6BC, 0xE4EEF7, 0xA9BDD0], gold = [0xFFF7B0, 0xFFDB3E, 0xFFB21C, 0xF58A10, 0xFFA51E];

    private readonly Lazy<SKPath> upper = new(static () => Write("TIN", 236, gap: 20, foot: 258, radius: 2600)),
        lower = new(static () => Write("BRIGADE", 218, gap: 8, foot: 458, radius: 1500));

    public string Name => "Title/Logo";

    public Vector2 Size => new(Width, 560);

    public float Bleed => 60;

    public void Draw(SKCanvas canvas, SKRect room)
    {
        canvas.Save();
        canvas.Translate(room.Left, room.Top);
        canvas.Scale(room.Width / Size.X);
        DrawBody(canvas);
        DrawLetters(canvas, upper.Value, tin);
        DrawLetters(canvas, lower.Value, gold);
        DrawHead(canvas);
        canvas.Restore();
    }

    /// <summary>Shadow, edge and the blue plate that holds the letters together.</summary>
    private void DrawBody(SKCanvas canvas)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
        paint.MaskFilter = blur;
        Stroke(canvas, paint, Colours.Shade.Fade(0.45f), Body * 2 + Line * 2, Depth + 14);
        paint.MaskFilter = null;
        for (var drop = Depth; drop >= 0; drop -= 4)
            Stroke(canvas, paint, Colours.Ink, Body * 2 + Line * 2, drop);
        using var shader = Gradient.Down(SKRect.Create(0, 40, Width, 460), 0x4FB4FF, 0x1B55B8);
        paint.Shader = shader;
        Stroke(canvas, paint, Colours.White, Body * 2, 0);
        paint.Shader = null;
        for (var drop = Depth * 0.6f; drop >= 0; drop -= 4)
            Stroke(canvas, paint, Colours.Ink, Line * 2, drop);
    }

    private void Stroke(SKCanvas canvas, SKPaint paint, Colour colour, float width, float drop)
    {
        paint.Color = colour.ToSk();
        paint.StrokeWidth = width;
        canvas.Save();
        canvas.Translate(0, drop);
        canvas.DrawPath(upper.Value, paint);
        canvas.DrawPath(lower.Value, paint);
        canvas.Restore();
    }

    private static void DrawLetters(SKCanvas canvas, SKPath word, Colour[] colours)
    {
        var bounds = word.Bounds;
        using var shader = SKShader.CreateLinearGradient(new(0, bounds.Top), new(0, bounds.Bottom),
            Array.ConvertAll(colours, Skia.ToSk), [0, 0.3f, 0.52f, 0.56f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(word, paint);

        // The light edge: the letters without the same letters moved down.
        using var moved = new SKPath(word);
        moved.Transform(SKMatrix.CreateTranslation(0, 7));
        using var light = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(190) };
        canvas.Save();
        canvas.ClipPath(word, SKClipOperation.Intersect, true);
        canvas.ClipPath(moved, SKClipOperation.Difference, true);
        canvas.DrawPath(word, light);
        canvas.Restore();
    }

    /// <summary>Two eyes on the I, and a helmet over them.</summary>
    private static void DrawHead(SKCanvas canvas)
    {
        const float middle = Width / 2 - 18; // as the N is wider than the T
        using var paint = new SKPaint { IsAntialias = true, Color = Colours.Ink.ToSk() };
        foreach (var side in Both.Sides)
            canvas.DrawOval(middle + side * 14, 140, 8, 13, paint);
        paint.Color = SKColors.White;
        foreach (var side in Both.Sides)
            canvas.DrawCircle(middle + side * 14 - 2, 135, 3.5f, paint);
        canvas.Save();
        canvas.RotateDegrees(-5, middle, 80);
        Icons.Squad.Draw(canvas, SKRect.Create(middle - 98, -30, 196, 196));
        canvas.Restore();
    }

    /// <summary>Letters on an arc, all as one shape.</summary>
    private static SKPath Write(string word, float size, float gap, float foot, float radius)
    {
        var letters = word.Select(letter => Fonts.Heavy.Trace(letter, size)).ToArray();
        var at = -letters.Sum(letter => letter.Bounds.Width + gap) / 2;
        var path = new SKPath();
        foreach (var letter in letters)
        {
            var bounds = letter.Bounds;
            var angle = (at + bounds.Width / 2) / radius;
            var place = SKMatrix.CreateTranslation(-bounds.MidX, -radius)
                .PostConcat(SKMatrix.CreateRotation(angle))
                .PostConcat(SKMatrix.CreateTranslation(Width / 2, foot + radius));
            letter.Transform(place);
            path = path.Op(letter, SKPathOp.Union);
            at += bounds.Width + gap;
        }
        return path;
    }
}
