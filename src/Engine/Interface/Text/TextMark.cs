namespace Engine;

/// <summary>What tags say about a piece of text, on top of its style.</summary>
/// <param name="Colour">none: the style's own</param>
internal readonly record struct TextMark(Colour? Colour, float Alpha, float Size, bool IsUpper)
{
    public static readonly TextMark None = new(null, 1, 1, false);
}
