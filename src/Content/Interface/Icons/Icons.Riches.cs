using static Content.Shape;

namespace Content;

/// <summary>What is earned and spent.</summary>
public static partial class Icons
{
    public static readonly Icon Money = new("Money",
        Solid("M10 62 L66 78 L92 58 V68 L66 90 L10 73 Z", 0x5DB54A, 0x2F8A35),
        Solid("M10 46 L66 62 L92 42 V52 L66 74 L10 57 Z", 0x6CC857, 0x3A9A3E),
        Solid("M36 14 L92 28 L66 58 L10 42 Z", 0xA9EE86, 0x58BE4B),
        Flat("M52 18 L70 22.5 L46 52.5 L28 47.5 Z", 0xFFF3C8),
        Flat("M53 27 L61 36 L46 44 L39 35 Z", 0x3A9A3E));

    public static readonly Icon Steel = new("Steel",
        Solid("M6 62 L20 50 L50 58 L44 72 L40 88 L6 78 Z", 0xB7C9DA, 0x7C93AB),
        Solid("M50 66 L62 52 L92 58 L94 76 L84 90 L50 82 Z", 0xB7C9DA, 0x7C93AB),
        Solid("M28 32 L42 18 L74 25 L76 44 L64 58 L28 49 Z", 0xD5E2EE, 0x8FA6BD),
        Flat("M28 32 L42 18 L74 25 L62 39.5 Z", 0xF3F8FC),
        Flat("M50 66 L62 52 L92 58 L82 72.5 Z", 0xE3ECF4),
        Flat("M6 62 L20 50 L49 57.5 L40 70.5 Z", 0xE3ECF4));

    public static readonly Icon Gold = new("Gold",
        Solid("M4 66 L16 48 L46 56 L50 74 L42 90 L4 80 Z", 0xFFD030, 0xF08A08),
        Solid("M50 70 L62 52 L90 59 L96 78 L88 94 L50 85 Z", 0xFFD030, 0xF08A08),
        Solid("M26 34 L40 14 L70 21 L78 42 L66 60 L26 50 Z", 0xFFDE42, 0xF79A10),
        Flat("M26 34 L40 14 L70 21 L64 43 Z", 0xFFF29A),
        Flat("M50 70 L62 52 L90 59 L86 79 Z", 0xFFE873),
        Flat("M4 66 L16 48 L46 56 L41 75 Z", 0xFFE873));

    public static readonly Icon RankPoint = new("RankPoint",
        Solid("M26 4 H46 L54 34 L40 44 Z M74 4 H54 L46 34 L60 44 Z", Colours.RedLight, Colours.Red),
        Solid(Star(50, 62, 36, 29, 10), Colours.BlueLight, Colours.Blue),
        Flat(Star(50, 62, 21, 10, 5), Colours.White));

    public static readonly Icon Chest = new("Chest",
        Solid("M8 46 H92 V84 Q92 90 86 90 H14 Q8 90 8 84 Z", 0xD08442, 0xA05A26),
        Solid("M8 46 V38 Q8 14 30 14 H70 Q92 14 92 38 V46 Z", 0xE89A52, 0xBE7034),
        Flat("M20 17 H30 V90 H20 Z M70 17 H80 V90 H70 Z", Colours.Yellow),
        Flat("M8 43 H92 V50 H8 Z", Colours.YellowDark),
        Solid("M40 38 H60 V58 Q50 68 40 58 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M47 45 H53 V56 H47 Z", Colours.Ink));
}
