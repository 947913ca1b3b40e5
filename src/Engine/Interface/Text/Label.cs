using SkiaSharp;

namespace Engine;

/// <summary>
/// Text that never leaves its rectangle: it wraps if allowed, then shrinks until it fits. Tags:
/// <c>&lt;color=#FFC933&gt;</c>, <c>&lt;alpha=#80&gt;</c>, <c>&lt;size=80%&gt;</c>, <c>&lt;uppercase&gt;</c>, each until its <c>&lt;/…&gt;</c>;
/// <c>&lt;br&gt;</c>; <c>&lt;sprite=Coin&gt;</c> for the picture "Icons/Coin".
/// </summary>
public sealed class Label(string text, TextStyle style) : Painted, IContent
{
    private const float ShrinkStep = 0.04f;

    private TextLayout? layout;
    private float letterSize;

    public string Text
    {
        get => text;
        set
        {
            if (!Change(ref text, value))
                return;
            layout = null;
            SizeChanged();
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (!Change(ref style, value))
                return;
            layout = null;
            SizeChanged();
        }
    }

    /// <summary>Replaces the style's letter size; 0 leaves it.</summary>
    public float LetterSize
    {
        get => letterSize;
        set
        {
            if (Change(ref letterSize, value))
                SizeChanged();
        }
    }

    /// <summary>Where the text lies in its rectangle.</summary>
    public Vector2 Align { get; init; } = Spot.Centre;

    /// <summary>Long lines go on below. In the middle they are of like length.</summary>
    public bool Wraps { get; init; }

    /// <summary>Off, it keeps its size and may reach over its rectangle.</summary>
    public bool ShrinksToFit
    {
        get => shrinksToFit;
        set => Change(ref shrinksToFit, value);
    }
    private bool shrinksToFit = true;

    /// <summary>Least share of its size.</summary>
    public float Smallest { get; init; } = 0.45f;

    /// <summary>The letter size that fits now.</summary>
    public float FittedSize => Fit(Rect.Size).Size;

    /// <summary>Of the text as it is painted. More than the rectangle has when even the smallest letters do not fit.</summary>
    public Vector2 TextSize
    {
        get
        {
            var (lines, size) = Fit(Rect.Size);
            return new Vector2(TextLayout.Widest(lines) * size + Edge(size) * 2, Height(lines, size));
        }
    }

    /// <summary>Of the text at full size, without any break of its own.</summary>
    public float WantedWidth => Layout.Width * FullSize + Edge(FullSize) * 2;

    public float WantedHeight(float width) => Height(Break(FullSize, width), FullSize);

    protected override float Bleed => style.Outline + style.Drop + FullSize * 0.3f;

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        var (lines, size) = Fit(new Vector2(room.Width, room.Height));
        if (Wraps && Align.X == Spot.Centre.X)
            lines = Layout.BreakEvenly(RoomFor(size, room.Width));
        using var painter = new TextPainter(canvas, style, size);
        if (style.Outline > 0)
            Paint(painter, lines, size, room, isOutline: true);
        Paint(painter, lines, size, room, isOutline: false);
    }

    internal override ulong OwnLook => base.OwnLook + (ulong)Fonts.Version;

    private TextLayout Layout => layout is { } known && known.FontsVersion == Fonts.Version ? known : layout = new TextLayout(text, style.Font);

    private float FullSize => letterSize > 0 ? letterSize : style.Size;

    /// <summary>The outline's width at a letter size.</summary>
    private float Edge(float size) => style.Outline * size / style.Size;

    private float Height(List<TextLine> lines, float size)
    {
        var height = 0f;
        foreach (var line in lines)
            height += line.Height;
        return height * size * style.LineHeight;
    }

    private List<TextLine> Break(float size, float room) => Layout.Break(Wraps ? RoomFor(size, room) : float.MaxValue);

    /// <summary>In letter sizes.</summary>
    private float RoomFor(float size, float width) => (width - Edge(size) * 2) / size;

    private (List<TextLine> Lines, float Size) Fit(Vector2 room)
    {
        for (var share = 1f; ; share -= ShrinkStep)
        {
            var size = FullSize * share;
            var lines = Break(size, room.X);
            var fits = TextLayout.Widest(lines) * size <= room.X - Edge(size) * 2 + 0.5f && Height(lines, size) <= room.Y + size * 0.3f;
            if (fits || !shrinksToFit || share - ShrinkStep < Smallest)
                return (lines, size);
        }
    }

    private void Paint(TextPainter painter, List<TextLine> lines, float size, SKRect room, bool isOutline)
    {
        var top = room.Top + (room.Height - Height(lines, size)) * (1 - Align.Y);
        var edge = Edge(size);
        var side = Rect.IsTurned ? 1 - Align.X : Align.X;
        var widest = Layout.BeginsRight && side == 0 ? TextLayout.Widest(lines) : 0; // what runs from right to left begins all its lines there
        foreach (var line in lines)
        {
            var height = line.Height * size * style.LineHeight;
            var left = room.Left + edge + (room.Width - edge * 2 - line.Width * size) * side + MathF.Max(0, widest - line.Width) * size;
            painter.Paint(line, left, top + height / 2, isOutline);
            top += height;
        }
    }
}
