using static Content.Shape;

namespace Content;

/// <summary>Where a key leads.</summary>
public static partial class Icons
{
    public static readonly Icon Home = new("Home",
        Solid("M50 8 L94 48 H82 V88 H60 V62 H40 V88 H18 V48 H6 Z", Colours.White, Colours.Pale));

    public static readonly Icon Shop = new("Shop",
        Solid("M14 46 H86 V90 H14 Z", Colours.Cream, Colours.Sand),
        Solid("M14 12 H86 L96 44 A11 11 0 0 1 73 46 A11.5 11.5 0 0 1 50 46 A11.5 11.5 0 0 1 27 46 A11 11 0 0 1 4 44 Z", Colours.RedLight, Colours.Red),
        Flat("M32 12 H46 L45 52 Q38 57 28 50 Z M60 12 H73 L81 53 Q72 56 66 50 Z", Colours.White),
        Flat("M56 62 H76 V90 H56 Z M24 62 H46 V78 H24 Z", 0x9C5A2E));

    public static readonly Icon Squad = new("Squad",
        Solid("M12 62 C12 26 28 12 50 12 C72 12 88 26 88 62 Z", Colours.BlueLight, Colours.Blue),
        Solid("M4 58 H96 Q98 74 88 76 H12 Q2 74 4 58 Z", 0x59BFFA, Colours.BlueDark),
        Flat(Star(50, 40, 15, 7, 5), Colours.White));

    public static readonly Icon Battle = new("Battle",
        Solid("M82 4 L96 4 L96 18 L44 70 L30 56 Z", Colours.SteelLight, Colours.Steel),
        Solid("M18 4 L4 4 L4 18 L56 70 L70 56 Z", Colours.SteelLight, Colours.Steel),
        Solid("M18 52 L48 82 L38 92 L29 83 L16 96 L4 84 L17 71 L8 62 Z", Colours.OrangeLight, Colours.Orange),
        Solid("M82 52 L52 82 L62 92 L71 83 L84 96 L96 84 L83 71 L92 62 Z", Colours.OrangeLight, Colours.Orange));

    public static readonly Icon Towers = new("Towers",
        Solid("M24 44 H76 L82 92 H18 Z", 0xF6D29A, 0xD79A55),
        Solid("M12 10 H30 V22 H41 V10 H59 V22 H70 V10 H88 V44 Q88 50 82 50 H18 Q12 50 12 44 Z", Colours.OrangeLight, Colours.Orange),
        Flat("M42 92 V74 A8 8 0 0 1 58 74 V92 Z", Colours.Ink));

    public static readonly Icon Ruin = new("Ruin",
        Solid("M24 50 L40 58 L52 44 L64 60 L76 52 L82 92 H18 Z", 0xF6D29A, 0xD79A55),
        Solid("M10 34 L26 20 L40 30 L30 48 L14 50 Z M60 22 L80 10 L92 28 L84 44 L64 40 Z", Colours.OrangeLight, Colours.Orange),
        Flat("M50 92 L44 78 L54 70 L48 58 L58 72 L52 80 L58 92 Z", Colours.Ink));

    public static readonly Icon Tasks = new("Tasks",
        Solid("M16 14 H84 V90 Q84 94 80 94 H20 Q16 94 16 90 Z", Colours.OrangeLight, Colours.Orange),
        Solid("M26 24 H74 V84 H26 Z", Colours.White, Colours.Pale),
        Solid("M36 6 H64 V24 H36 Z", Colours.SteelLight, Colours.Steel),
        Flat("M32 42 L37 37 L42 42 L50 33 L55 38 L42 51 Z M32 66 L37 61 L42 66 L50 57 L55 62 L42 75 Z", Colours.Green),
        Flat("M59 40 H70 V46 H59 Z M59 64 H70 V70 H59 Z", Colours.Green));

    public static readonly Icon Gift = new("Gift",
        Solid("M14 46 H86 V92 H14 Z", Colours.RedLight, Colours.Red),
        Solid("M8 30 H92 V50 H8 Z", 0xFF9A86, Colours.Red),
        Flat("M41 30 H59 V92 H41 Z", Colours.YellowLight),
        Solid("M50 30 C34 30 22 22 28 12 C36 4 48 14 50 30 C52 14 64 4 72 12 C78 22 66 30 50 30 Z", Colours.YellowLight, Colours.Yellow));

    /// <summary>For what is still to come: a box that can hardly be kept shut.</summary>
    public static readonly Icon Surprise = new("Surprise",
        Solid(Star(20, 18, 13, 6, 4), Colours.YellowLight, Colours.Yellow), Solid(Star(56, 14, 16, 7, 4), Colours.YellowLight, Colours.Yellow),
        Solid("M14 50 H86 V92 H14 Z", 0xB98CFF, Colours.Purple),
        Solid("M6 44 L90 30 L93 46 L9 60 Z", 0xD3B4FF, Colours.Purple),
        Flat("M37 70 Q37 58 50 58 Q63 58 63 69 Q63 76 55 79 V82 H46 V74 Q54 73 54 69 Q54 66 50 66 Q46 66 46 70 Z M46 85 H55 V91 H46 Z", Colours.White));

    public static readonly Icon Trophy = new("Trophy",
        Solid("M24 10 H76 Q78 50 58 62 V74 H70 V90 H30 V74 H42 V62 Q22 50 24 10 Z", Colours.YellowLight, Colours.Yellow),
        Solid("M22 18 H8 Q6 44 28 50 L25 41 Q15 37 16 26 H22 Z M78 18 H92 Q94 44 72 50 L75 41 Q85 37 84 26 H78 Z", Colours.YellowLight, Colours.Yellow),
        Flat(Star(50, 33, 13, 6, 5), Colours.White));

    public static readonly Icon Cards = new("Cards",
        Solid("M14 24 L52 10 L74 70 L36 84 Z", Colours.BlueLight, Colours.Blue),
        Solid("M44 22 H88 Q92 22 92 26 V86 Q92 90 88 90 H44 Q40 90 40 86 V26 Q40 22 44 22 Z", Colours.Cream, Colours.Sand),
        Flat(Star(66, 56, 18, 9, 5), Colours.Orange));

    public static readonly Icon Salvage = new("Salvage",
        Solid("M50 10 L68 22 L62 32 L76 52 L90 44 L92 72 L66 66 L74 61 L58 38 L52 48 L38 24 L32 34 L18 24 Z M14 40 L38 38 L33 46 L40 58 L26 66 L22 60 "
            + "L12 66 Z M30 76 H60 V66 L78 82 L60 98 V90 H36 Z", Colours.White, Colours.Pale));
}
