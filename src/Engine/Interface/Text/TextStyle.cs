namespace Engine;

/// <summary>How a text looks: font, size, fill, and the outline with its drop that make numbers readable on anything.</summary>
public sealed record TextStyle(float Size, Colour Colour)
{
    public Font Font { get; init; } = Fonts.Heavy;

    /// <summary>Second colour of a vertical gradient.</summary>
    public Colour? Lower { get; init; }

    public float Outline { get; init; }

    /// <summary>How far the outline reaches down, as a solid edge.</summary>
    public float Drop { get; init; }

    public Colour Ink { get; init; } = 0x3A1D14;

    /// <summary>In sizes.</summary>
    public float LineHeight { get; init; } = 1.12f;
}
