using SkiaSharp;

namespace Engine;

/// <summary>Paints lines of one style at one letter size.</summary>
internal sealed class TextPainter(SKCanvas canvas, TextStyle style, float size) : IDisposable
{
    /// <summary>From the middle of capitals and digits down to their foot, in letter sizes.</summary>
    private const float HalfCapital = 0.355f;

    private readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public void Dispose() => paint.Dispose();

    public void Paint(TextLine line, float left, float middle, bool isOutline)
    {
        foreach (var placed in line.Words)
        {
            var x = left + placed.X * size;
            if (placed.Word.Picture is { } picture)
            {
                var side = placed.Width * size;
                if (!isOutline)
                    picture.Draw(canvas, SKRect.Create(x, middle - side / 2, side, side));
            }
            else if (placed.Word.Mark.Alpha > 0)
            {
                PaintWord(placed, x, middle + HalfCapital * size, isOutline);
            }
        }
    }

    private void PaintWord(PlacedWord placed, float x, float foot, bool isOutline)
    {
        var mark = placed.Word.Mark;
        if (isOutline)
        {
            var shrunk = size / style.Size;
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = style.Outline * 2 * shrunk;
            paint.Color = style.Ink.Fade(mark.Alpha).ToSk();
            if (style.Drop > 0)
                PaintSigns(placed.Signs, x, foot + style.Drop * shrunk, mark.Size);
            PaintSigns(placed.Signs, x, foot, mark.Size);
            return;
        }
        paint.Style = SKPaintStyle.Fill;
        paint.Color = (mark.Colour ?? style.Colour).Fade(mark.Alpha).ToSk();
        using var shader = style.Lower is { } lower && mark.Colour is null
            ? Gradient.Down(new SKRect(0, foot - size * HalfCapital * 2, 0, foot), style.Colour, lower)
            : null;
        paint.Shader = shader;
        PaintSigns(placed.Signs, x, foot, mark.Size);
        paint.Shader = null;
    }

    private void PaintSigns(Shaped[] pieces, float x, float foot, float share)
    {
        foreach (var piece in pieces)
        {
            using var font = new SKFont(piece.Font.Typeface, size * share) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
            using var builder = new SKTextBlobBuilder();
            builder.AddPositionedRun(piece.Signs, font, Array.ConvertAll(piece.Places, place => new SKPoint(place.X * font.Size, place.Y * font.Size)));
            using var blob = builder.Build();
            if (blob is not null)
                canvas.DrawText(blob, x, foot, paint);
            x += piece.Width * font.Size;
        }
    }
}
