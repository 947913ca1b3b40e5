namespace Engine;

/// <summary>How a chunky panel is built, from its shadow up to its gloss.</summary>
public sealed record PanelStyle(Colour Top, Colour Bottom, Colour Lip)
{
    public float Radius { get; init; } = 36;

    /// <summary>Height of the lip under the face.</summary>
    public float Depth { get; init; } = 12;

    public float Outline { get; init; } = 5;
    public Colour Ink { get; init; } = 0x3A1D14;

    /// <summary>Strength of the light band on the upper half.</summary>
    public float Gloss { get; init; } = 0.22f;

    /// <summary>Strength of the light edge inside the outline.</summary>
    public float Rim { get; init; } = 0.6f;

    public float Shadow { get; init; } = 0.32f;

    /// <summary>How far the shadow reaches beyond the panel.</summary>
    public float Bleed => Shadow > 0 ? 34 : 1;

    /// <summary>The same in a better light.</summary>
    internal PanelStyle Lit => this with { Top = Lighten(Top), Bottom = Lighten(Bottom), Gloss = MathF.Min(1, Gloss + 0.1f) };

    /// <summary>Slanted colours in place of top and bottom.</summary>
    public Colour[]? Rainbow { get; init; }

    /// <summary>Slanted stripes on the face.</summary>
    public Colour? Stripes { get; init; }

    private static Colour Lighten(Colour colour) => Colour.Lerp(colour, Colour.White.Fade(colour.Alpha), 0.16f);
}
