using static Content.Shape;

namespace Content;

/// <summary>What towers are measured by, and what else the screens name.</summary>
public static partial class Icons
{
    public static readonly Icon Range = new("Range",
        Solid("M50 4 A46 46 0 1 0 50 96 A46 46 0 1 0 50 4 Z M50 16 A34 34 0 1 1 50 84 A34 34 0 1 1 50 16 Z", Colours.BlueLight, Colours.Blue),
        Solid("M20 50 L36 34 V44 H64 V34 L80 50 L64 66 V56 H36 V66 Z", Colours.White, Colours.Pale));

    public static readonly Icon Angle = new("Angle",
        Solid("M50 92 L8 30 Q50 -14 92 30 Z", Colours.BlueLight, Colours.Blue),
        Flat("M50 92 L32 65 Q50 50 68 65 Z", Colours.White));

    public static readonly Icon Soldier = new("Soldier",
        Solid("M12 94 Q12 66 50 64 Q88 66 88 94 Z", Colours.GreenLight, Colours.Green),
        Solid("M26 40 H74 V52 Q72 74 50 74 Q28 74 26 52 Z", 0xFFDDB8, 0xEBB07C),
        Solid("M18 46 C18 16 32 6 50 6 C68 6 82 16 82 46 Z", Colours.BlueLight, Colours.Blue),
        Flat("M38 50 A5 6 0 1 0 38 62 A5 6 0 1 0 38 50 Z M62 50 A5 6 0 1 0 62 62 A5 6 0 1 0 62 50 Z", Colours.Ink));

    public static readonly Icon Wheel = new("Wheel",
        Disc(50, 50, 44, Colours.SteelLight, Colours.Steel),
        Flat(Ring(50, 50, 44, 31), Colours.Ink),
        Flat("M20 44 H80 V56 H58 L56 80 H44 L42 56 H20 Z", Colours.Ink),
        Disc(50, 50, 11, Colours.YellowLight, Colours.Yellow));

    public static readonly Icon Fuel = new("Fuel",
        Solid("M24 30 L40 12 H62 V22 H76 Q82 22 82 28 V84 Q82 92 74 92 H26 Q18 92 18 84 V36 Z", Colours.RedLight, Colours.Red),
        Flat("M33 44 L41 44 L67 78 L59 78 Z M67 44 L59 44 L33 78 L41 78 Z", Colours.White),
        Flat("M42 18 H56 V24 H38 Z", Colours.Ink));

    public static readonly Icon Hammer = new("Hammer",
        Solid("M44 40 L58 54 L24 94 Q16 98 9 91 Q2 84 6 76 Z", 0xE3A25A, 0xA9632B),
        Solid("M38 20 L58 4 L96 42 L80 62 L68 50 L60 58 L40 38 L48 30 Z", Colours.SteelLight, Colours.Steel));

    public static readonly Icon Map = new("Map",
        Solid("M6 20 L36 8 L64 20 L94 8 V80 L64 92 L36 80 L6 92 Z", Colours.Cream, Colours.Tan),
        Flat("M36 8 L64 20 V92 L36 80 Z", 0xEBC48A),
        Flat("M14 72 L20 66 L26 72 L32 60 L37 63 L28 80 L21 74 L16 79 Z M46 50 L51 48 L56 58 L51 61 Z", Colours.Orange),
        Solid("M76 24 A14 14 0 0 1 90 38 Q90 48 76 64 Q62 48 62 38 A14 14 0 0 1 76 24 Z", Colours.RedLight, Colours.Red),
        Flat("M76 32 A6 6 0 1 0 76 44 A6 6 0 1 0 76 32 Z", Colours.White));

    public static readonly Icon Flag = new("Flag",
        Solid("M14 6 Q14 2 19 2 Q24 2 24 6 V96 H14 Z", Colours.SteelLight, Colours.Steel),
        Solid("M24 10 Q42 0 58 12 Q74 22 92 12 V58 Q74 68 58 58 Q42 48 24 58 Z", Colours.RedLight, Colours.Red));

    public static readonly Icon Day = Calendar("Day", Colours.RedLight, Colours.Red,
        Flat(Star(50, 68, 20, 9, 5), Colours.Orange));

    public static readonly Icon Week = Calendar("Week", Colours.PurpleLight, Colours.Purple,
        Flat("M18 50 H30 V62 H18 Z M36 50 H48 V62 H36 Z M54 50 H66 V62 H54 Z M72 50 H84 V62 H72 Z M18 70 H30 V82 H18 Z M36 70 H48 V82 H36 Z", Colours.Orange),
        Flat("M54 70 H66 V82 H54 Z", Colours.Green));

    public static readonly Icon Pickaxe = new("Pickaxe",
        Solid("M52 36 L64 48 L22 94 Q14 96 9 91 Q4 86 6 78 Z", 0xE3A25A, 0xA9632B),
        Solid("M24 8 Q62 6 78 22 Q94 38 92 76 L80 74 Q78 50 64 36 Q50 22 26 20 Z", Colours.SteelLight, Colours.Steel));

    public static readonly Icon Warning = new("Warning",
        Solid("M50 6 Q55 6 58 11 L96 82 Q98 92 90 92 H10 Q2 92 4 82 L42 11 Q45 6 50 6 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M43 32 H57 L54 64 H46 Z M50 69 A7 7 0 1 0 50 83 A7 7 0 1 0 50 69 Z", Colours.Ink));

    /// <summary>The sign for degrees between words.</summary>
    public static readonly Icon Degree = new("0",
        Flat("M22 10 A17 17 0 1 0 22 44 A17 17 0 1 0 22 10 Z M22 19 A8 8 0 1 1 22 35 A8 8 0 1 1 22 19 Z", Colours.White));

    private static Icon Calendar(string name, Colour light, Colour main, params Shape[] days) => new(name,
    [
        Solid("M12 16 H88 Q92 16 92 20 V90 Q92 94 88 94 H12 Q8 94 8 90 V20 Q8 16 12 16 Z", Colours.White, Colours.Pale),
        Solid("M12 16 H88 Q92 16 92 20 V40 H8 V20 Q8 16 12 16 Z", light, main),
        Solid("M26 4 H36 V26 H26 Z M64 4 H74 V26 H64 Z", Colours.SteelLight, Colours.Steel),
        .. days,
    ]);
}
