namespace Content;

/// <summary>
/// What panels and buttons are made of. Green does and pays, yellow is chosen or precious, blue is neutral,
/// purple shows an advertisement, red closes or loses something.
/// </summary>
public static class Panels
{
    public static readonly PanelStyle Cream = new(Colours.Cream, 0xFDE8C4, 0xDDA561) { Gloss = 0, Rim = 0.9f };
    public static readonly PanelStyle Tray = new(0xF3CF95, 0xEEC282, 0xC98F4E) { Gloss = 0, Depth = 0, Shadow = 0, Outline = 0, Rim = 0.35f, Radius = 28 };
    public static readonly PanelStyle Wood = new(Colours.WoodLight, Colours.Wood, Colours.WoodDark) { Gloss = 0.1f, Rim = 0.35f };

    /// <summary>Over the battle: lets it shine through.</summary>
    public static readonly PanelStyle Dark = new(Clear(0x603A30), Clear(0x482822), Clear(0x301712))
    {
        Gloss = 0.06f, Rim = 0.22f, Depth = 0, Outline = 4, Shadow = 0.22f,
    };

    public static readonly PanelStyle Green = new(Colours.GreenLight, Colours.Green, Colours.GreenDark);
    public static readonly PanelStyle Blue = new(Colours.BlueLight, Colours.Blue, Colours.BlueDark);
    public static readonly PanelStyle Yellow = new(Colours.YellowLight, Colours.Yellow, Colours.YellowDark);
    public static readonly PanelStyle Orange = new(Colours.OrangeLight, Colours.Orange, Colours.OrangeDark);
    public static readonly PanelStyle Red = new(Colours.RedLight, Colours.Red, Colours.RedDark);
    public static readonly PanelStyle Purple = new(Colours.PurpleLight, Colours.Purple, Colours.PurpleDark);
    public static readonly PanelStyle Grey = new(0xC9BDB4, 0xA19389, 0x74675F);

    /// <summary>A key that does nothing now.</summary>
    public static readonly PanelStyle Locked = new(0xD5CAC0, 0xB6A89C, 0x8B7C71) { Gloss = 0.12f, Rim = 0.3f };

    /// <summary>One colour, square, without any edge.</summary>
    public static PanelStyle Flat(Colour colour) => new(colour, colour, colour) { Radius = 0, Depth = 0, Outline = 0, Gloss = 0, Rim = 0, Shadow = 0 };

    private static Colour Clear(Colour colour) => colour.Fade(0.9f);
}
