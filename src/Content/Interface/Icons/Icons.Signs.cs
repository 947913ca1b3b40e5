using static Content.Shape;

namespace Content;

/// <summary>What tells or does something in any window.</summary>
public static partial class Icons
{
    public static readonly Icon Arrow = new("Arrow",
        Solid("M92 50 L50 90 V68 H10 V32 H50 V10 Z", Colours.White, Colours.Pale)) { ShowsTheWay = true };

    public static readonly Icon Back = new("Back",
        Solid("M8 50 L50 10 V32 H90 V68 H50 V90 Z", Colours.White, Colours.Pale)) { ShowsTheWay = true };

    public static readonly Icon ArrowUp = new("ArrowUp",
        Solid("M50 8 L90 50 H68 V90 H32 V50 H10 Z", Colours.GreenLight, Colours.Green));

    public static readonly Icon Chevron = new("Chevron",
        Solid("M50 10 L94 58 L78 74 L50 44 L22 74 L6 58 Z", Colours.White, Colours.Pale));

    public static readonly Icon Plus = new("Plus",
        Solid("M37 12 H63 V37 H88 V63 H63 V88 H37 V63 H12 V37 H37 Z", Colours.White, Colours.Pale));

    public static readonly Icon Check = new("Check",
        Solid("M10 53 L26 37 L42 53 L76 17 L92 33 L42 85 Z", Colours.GreenLight, Colours.Green));

    public static readonly Icon Close = new("Close",
        Solid("M28 12 L50 34 L72 12 L88 28 L66 50 L88 72 L72 88 L50 66 L28 88 L12 72 L34 50 L12 28 Z", Colours.White, Colours.Pale));

    public static readonly Icon Play = new("Play",
        Solid("M24 10 Q24 4 31 8 L88 44 Q94 50 88 56 L31 92 Q24 96 24 90 Z", Colours.White, Colours.Pale));

    public static readonly Icon Pause = new("Pause",
        Solid("M20 12 H42 V88 H20 Z", Colours.White, Colours.Pale),
        Solid("M58 12 H80 V88 H58 Z", Colours.White, Colours.Pale));

    public static readonly Icon Info = new("Info",
        Disc(50, 50, 42, Colours.BlueLight, Colours.Blue),
        Flat("M44 44 H56 V74 H44 Z M50 24 A7 7 0 1 0 50 38 A7 7 0 1 0 50 24 Z", Colours.White));

    public static readonly Icon Crown = new("Crown",
        Solid("M12 78 L4 26 L28 46 L50 12 L72 46 L96 26 L88 78 Q50 90 12 78 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M13 66 Q50 78 87 66 L88 78 Q50 90 12 78 Z", Colours.YellowDark),
        Disc(50, 58, 7, Colours.RedLight, Colours.Red));

    public static readonly Icon Lock = new("Lock",
        Solid("M28 46 V32 A22 22 0 0 1 72 32 V46 H60 V33 A10 10 0 0 0 40 33 V46 Z", Colours.SteelLight, Colours.Steel),
        Solid("M18 44 H82 V82 Q82 92 72 92 H28 Q18 92 18 82 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M50 57 A8 8 0 0 0 46 72 V81 H54 V72 A8 8 0 0 0 50 57 Z", Colours.Ink));

    public static readonly Icon Clock = new("Clock",
        Disc(50, 50, 42, Colours.White, Colours.Pale),
        Flat(Ring(50, 50, 42, 34), Colours.Orange),
        Flat("M46 25 H54 V48 L69 58 L64 65 L46 53 Z", Colours.Ink));

    public static readonly Icon Hand = new("Hand",
        Solid("M36 96 Q14 74 10 60 Q8 50 16 50 Q24 50 32 62 V14 Q32 4 41 4 Q50 4 50 14 V40 Q52 35 58 36 Q65 37 65 44 Q68 39 74 41 Q80 43 80 50 "
            + "Q84 46 89 49 Q94 52 93 60 V74 Q92 88 84 96 Z", Colours.White, 0xFFE3C8));

    /// <summary>An envelope with a star: a field report follows, and a reward.</summary>
    public static readonly Icon Report = new("Report",
        Solid("M6 28 Q6 20 14 20 H86 Q94 20 94 28 V78 Q94 86 86 86 H14 Q6 86 6 78 Z", Colours.White, 0xE9D3AC),
        Solid("M8 23 Q10 20 14 20 H86 Q90 20 92 23 L55 54 Q50 58 45 54 Z", 0xFFF6E2, 0xF2DDB6),
        Solid("M50 37 L57 52 L73 54 L61 65 L64 81 L50 73 L36 81 L39 65 L27 54 L43 52 Z", Colours.YellowLight, Colours.Yellow));
}
