using SkiaSharp;

namespace Engine;

/// <summary>
/// Text that never leaves its rectangle: it wraps if allowed, then shrinks until it fits.
/// Tags: <c>&lt;color=#FFC933&gt;</c>, <c>&lt;size=80%&gt;</c>, <c>&lt;alpha=#80&gt;</c>, <c>&lt;br&gt;</c>, <c>&lt;uppercase&gt;</c>, <c>&lt;sprite=coin&gt;</c>.
/// </summary>
public sealed class Label(string text, TextStyle style) : Painted, IContent
{
    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            Changed();
            SizeChanged();
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (ReferenceEquals(style, value))
                return;
            style = value;
            Changed();
            SizeChanged();
        }
    }

    /// <summary>Where the text lies in its rectangle.</summary>
    public Vector2 Align { get; init; } = Spot.Centre;

    /// <summary>Long lines go on below.</summary>
    public bool Wraps { get; init; }

    /// <summary>Width of the text at its full size, on one line unless it says otherwise.</summary>
    public float WantedWidth => 0;

    public float WantedHeight(float width) => 0;

    protected internal override float Bleed => style.Outline + style.Drop + style.Size * 0.2f;

    protected internal override void Paint(SKCanvas canvas, SKRect room) { }
}
