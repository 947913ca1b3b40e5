namespace Engine;

/// <summary>How controls for developers look: plain, and the same everywhere.</summary>
public static class Plain
{
    public static readonly TextStyle Text = new(30, Colour.White) { Font = Fonts.Body };

    /// <summary>Something to press, and something to look at.</summary>
    public static readonly PanelStyle Button = Flat(0x4A5568), Field = Flat(0x1F2630), Chosen = Flat(0x2A93EE);

    private static PanelStyle Flat(Colour colour) => new(colour, colour, colour) { Radius = 12, Depth = 0, Outline = 0, Gloss = 0, Rim = 0.15f, Shadow = 0 };
}
