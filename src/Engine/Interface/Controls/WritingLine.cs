using SkiaSharp;

namespace Engine;

/// <summary>As much of a text as there is room for, always with the cursor while somebody writes.</summary>
internal sealed class WritingLine : Painted
{
    private const float CursorWidth = 3;

    /// <summary>From the middle of capitals down to their foot, in letter sizes.</summary>
    private const float HalfCapital = 0.355f;

    private static readonly Colour marked = 0x2A6FB0;

    private readonly TextStyle style = Plain.Text;
    private readonly string hint;
    private readonly WrittenText written;
    private readonly Lazy<SKFont> font;
    private int first;
    private bool isWriting;

    public WritingLine(WrittenText written, string hint)
    {
        (this.written, this.hint) = (written, hint);
        font = new Lazy<SKFont>(() => new SKFont(style.Font.Typeface, style.Size) { Subpixel = true, Edging = SKFontEdging.Antialias });
        Rect = new Rect(Length.Full - 32, Length.Full);
    }

    /// <summary>After each change of the text or of the cursor's place.</summary>
    public void Show(bool isWriting)
    {
        this.isWriting = isWriting;
        first = isWriting ? Math.Clamp(first, FirstSeenWith(written.Cursor), written.Cursor) : 0;
        Changed();
    }

    /// <summary>Between which letters a point of the canvas lies. Beside the line, it is the next one that is not seen.</summary>
    public int PlaceAt(Vector2 point)
    {
        var x = (point.X - Rect.PointAt(Spot.BottomLeft).X) / Node.WorldScale.X;
        if (x < 0)
            return first - 1;
        var place = first;
        for (var right = 0f; place < written.Text.Length && right < Rect.Size.X; place++)
        {
            var width = Width(place, place + 1);
            if (x < right + width / 2)
                break;
            right += width;
        }
        return place;
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (isWriting && written.IsAnyMarked)
            Fill(written.MarkedFrom, written.MarkedTo, marked);
        var text = written.Text.Length > 0 || isWriting ? written.Text : hint;
        var seen = font.Value.BreakText(text.AsSpan(first), room.Width);
        paint.Color = style.Colour.Fade(text == written.Text ? 1 : 0.5f).ToSk();
        canvas.DrawText(text.Substring(first, seen), room.Left, room.MidY + HalfCapital * style.Size, SKTextAlign.Left, font.Value, paint);
        if (isWriting)
            Fill(written.Cursor, written.Cursor, style.Colour);

        void Fill(int from, int to, Colour colour)
        {
            var (left, right) = (X(from), X(to) + (from == to ? CursorWidth : 0));
            paint.Color = colour.ToSk();
            canvas.DrawRect(SKRect.Create(left, room.MidY - style.Size * 0.7f, right - left, style.Size * 1.4f), paint);
        }

        float X(int place) => MathF.Min(room.Left + Width(first, Math.Max(place, first)), room.Right - CursorWidth);
    }

    private int FirstSeenWith(int cursor)
    {
        var place = cursor;
        for (var room = Rect.Size.X - CursorWidth; place > 0 && (room -= Width(place - 1, place)) >= 0;)
            place--;
        return place;
    }

    private float Width(int from, int to) => font.Value.MeasureText(written.Text.AsSpan(from, to - from));
}
