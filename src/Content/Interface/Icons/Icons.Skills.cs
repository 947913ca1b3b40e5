using static Content.Shape;

namespace Content;

/// <summary>What soldiers and towers may learn.</summary>
public static partial class Icons
{
    public static readonly Icon Blast = new("Blast",
        Solid(Star(62, 38, 37, 20, 9), Colours.OrangeLight, Colours.Red),
        Flat(Star(62, 38, 20, 11, 9), Colours.YellowLight),
        Solid("M6 76 L28 54 Q40 44 50 50 Q56 60 46 72 L24 94 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M11 71 L29 89 L24 94 L6 76 Z", Colours.YellowDark));

    public static readonly Icon DoubleShot = new("DoubleShot",
        Solid("M14 90 V40 Q14 18 29 6 Q44 18 44 40 V90 Z", Colours.YellowLight, Colours.Yellow),
        Solid("M56 90 V40 Q56 18 71 6 Q86 18 86 40 V90 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M14 46 H44 V53 H14 Z M56 46 H86 V53 H56 Z", Colours.YellowDark));

    public static readonly Icon Poison = new("Poison",
        Solid("M50 4 Q84 44 84 64 A34 32 0 0 1 16 64 Q16 44 50 4 Z", 0xC6F25A, 0x54A51E),
        Flat("M38 54 A7 8 0 1 0 38 70 A7 8 0 1 0 38 54 Z M62 54 A7 8 0 1 0 62 70 A7 8 0 1 0 62 54 Z M50 70 L55 78 H45 Z", Colours.Ink));

    public static readonly Icon Frost = new("Frost",
        Solid(Flake, 0xF0FCFF, 0x62C6FF));

    public static readonly Icon Deadly = new("Deadly",
        Solid("M50 4 A46 46 0 1 0 50 96 A46 46 0 1 0 50 4 Z M50 16 A34 34 0 1 1 50 84 A34 34 0 1 1 50 16 Z", Colours.RedLight, Colours.Red),
        Solid("M50 26 C34 26 26 37 26 49 C26 57 30 61 35 64 L36 74 H64 L65 64 C70 61 74 57 74 49 C74 37 66 26 50 26 Z", Colours.White, 0xE3D3C3),
        Flat("M40 43 A6 7 0 1 0 40 57 A6 7 0 1 0 40 43 Z M60 43 A6 7 0 1 0 60 57 A6 7 0 1 0 60 43 Z M50 57 L54 64 H46 Z", Colours.Ink));

    public static readonly Icon IceBlock = new("IceBlock",
        Solid("M50 5 L91 25 V73 L50 95 L9 73 V25 Z", 0xC9F1FF, 0x4DB2F2),
        Flat("M50 5 L91 25 L50 46 L9 25 Z", 0xF2FCFF),
        Flat("M50 46 L91 25 V73 L50 95 Z", 0x6CC6F7),
        Flat("M20 40 L28 44 V62 L20 58 Z M34 48 L39 50.5 V60 L34 57.5 Z", Colours.White));

    public static readonly Icon Pierce = new("Pierce",
        Solid("M36 8 A18 42 0 1 0 36 92 A18 42 0 1 0 36 8 Z M36 22 A9 28 0 1 1 36 78 A9 28 0 1 1 36 22 Z", Colours.BlueLight, Colours.Blue),
        Solid("M4 42 H64 V26 L98 50 L64 74 V58 H4 Z", Colours.YellowLight, Colours.Orange));

    public static readonly Icon FireRing = new("FireRing",
        Solid("M50 58 A46 17 0 1 0 50 92 A46 17 0 1 0 50 58 Z M50 67 A32 8 0 1 1 50 83 A32 8 0 1 1 50 67 Z", Colours.OrangeLight, Colours.Red),
        Solid("M50 4 Q56 20 68 30 Q82 44 72 62 Q64 76 50 76 Q36 76 28 62 Q22 48 32 38 Q34 46 40 48 Q38 24 50 4 Z", Colours.YellowLight, Colours.Orange),
        Flat("M50 38 Q62 50 58 62 Q54 70 50 70 Q44 70 42 62 Q40 52 50 38 Z", 0xFFF7C0));

    public static readonly Icon FasterFire = new("FasterFire",
        Solid("M8 90 V44 Q8 22 23 10 Q38 22 38 44 V90 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M8 50 H38 V57 H8 Z", Colours.YellowDark),
        Solid("M70 6 L98 38 H82 V90 H58 V38 H42 Z", Colours.GreenLight, Colours.Green));

    public static readonly Icon Revenge = new("Revenge",
        Solid("M34 10 C16 10 6 22 6 37 C6 46 10 51 16 55 L17 66 H51 L52 55 C58 51 62 46 62 37 C62 22 52 10 34 10 Z", Colours.White, 0xE3D3C3),
        Flat("M23 30 A7 8 0 1 0 23 46 A7 8 0 1 0 23 30 Z M45 30 A7 8 0 1 0 45 46 A7 8 0 1 0 45 30 Z M34 45 L39 53 H29 Z", Colours.Ink),
        Solid("M72 30 L98 60 H84 V94 H60 V60 H46 Z", Colours.RedLight, Colours.Red));

    public static readonly Icon LongShot = new("LongShot",
        Solid("M72 4 A24 24 0 1 0 72 52 A24 24 0 1 0 72 4 Z M72 15 A13 13 0 1 1 72 41 A13 13 0 1 1 72 15 Z", Colours.RedLight, Colours.Red),
        Solid("M6 84 L52 38 L44 30 L74 26 L70 56 L62 48 L16 94 Z", Colours.SteelLight, Colours.Steel));

    public static readonly Icon Scatter = new("Scatter",
        Solid("M43 92 V36 H31 L50 6 L69 36 H57 V92 Z", Colours.YellowLight, Colours.Orange),
        Solid("M30 92 L17 50 L6 54 L10 24 L34 44 L26 47 L40 92 Z", Colours.YellowLight, Colours.Orange),
        Solid("M70 92 L83 50 L94 54 L90 24 L66 44 L74 47 L60 92 Z", Colours.YellowLight, Colours.Orange));
}
