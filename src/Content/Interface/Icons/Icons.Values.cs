using static Content.Shape;

namespace Content;

/// <summary>What is owned, measured and fought over.</summary>
public static partial class Icons
{
    public static readonly Icon Coin = new("Coin",
        Disc(50, 50, 44, Colours.YellowLight, Colours.Yellow),
        Flat(Ring(50, 50, 33, 27), Colours.YellowDark),
        Flat(Star(50, 50, 21, 10, 5), 0xFFF7C0));

    public static readonly Icon Ticket = new("Ticket",
        Solid("M10 28 H90 V42 A9 9 0 0 0 90 60 V74 H10 V60 A9 9 0 0 0 10 42 Z", Colours.OrangeLight, Colours.Orange),
        Flat(Star(50, 51, 17, 8, 5), Colours.Cream),
        Flat("M24 32 H28 V38 H24 Z M24 46 H28 V52 H24 Z M24 60 H28 V66 H24 Z", Colours.OrangeDark),
        Flat("M72 32 H76 V38 H72 Z M72 46 H76 V52 H72 Z M72 60 H76 V66 H72 Z", Colours.OrangeDark));

    public static readonly Icon Star = new("Star",
        Solid(Star(50, 53, 47, 23, 5), Colours.YellowLight, Colours.Yellow));

    public static readonly Icon Power = new("Power",
        Solid("M50 6 L88 20 V50 Q86 80 50 96 Q14 80 12 50 V20 Z", Colours.OrangeLight, Colours.Red),
        Flat("M56 22 L30 54 H46 L42 80 L70 46 H54 Z", Colours.YellowLight));

    public static readonly Icon Heart = new("Heart",
        Solid("M50 90 L16 55 C2 40 8 14 30 14 C40 14 46 20 50 27 C54 20 60 14 70 14 C92 14 98 40 84 55 Z", Colours.RedLight, Colours.Red));

    public static readonly Icon Shield = new("Shield",
        Solid("M50 6 L88 20 V50 Q86 80 50 96 Q14 80 12 50 V20 Z", Colours.BlueLight, Colours.Blue),
        Flat("M50 17 V84 Q24 72 23 49 V27 Z", Colours.White));

    public static readonly Icon Damage = new("Damage",
        Solid("M84 6 L94 16 L44 68 L32 56 Z", Colours.SteelLight, Colours.Steel),
        Solid("M22 54 L46 78 L38 86 L30 78 L16 94 L6 84 L22 70 L14 62 Z", Colours.OrangeLight, Colours.Orange));

    public static readonly Icon Aim = new("Aim",
        Solid("M50 10 A40 40 0 1 0 50 90 A40 40 0 1 0 50 10 Z M50 24 A26 26 0 1 1 50 76 A26 26 0 1 1 50 24 Z", Colours.RedLight, Colours.Red),
        Solid("M45 2 H55 V30 H45 Z M45 70 H55 V98 H45 Z M2 45 H30 V55 H2 Z M70 45 H98 V55 H70 Z", Colours.White, Colours.Pale),
        Disc(50, 50, 6, Colours.RedLight, Colours.Red));

    public static readonly Icon Rate = new("Rate",
        Solid("M8 92 V40 Q8 20 20 8 Q32 20 32 40 V92 Z", Colours.YellowLight, Colours.Yellow),
        Solid("M38 92 V40 Q38 20 50 8 Q62 20 62 40 V92 Z", Colours.YellowLight, Colours.Yellow),
        Solid("M68 92 V40 Q68 20 80 8 Q92 20 92 40 V92 Z", Colours.YellowLight, Colours.Yellow),
        Flat("M8 46 H32 V52 H8 Z M38 46 H62 V52 H38 Z M68 46 H92 V52 H68 Z", Colours.YellowDark));

    public static readonly Icon Burst = new("Burst",
        Solid(Star(50, 50, 48, 27, 9), Colours.OrangeLight, Colours.Red),
        Flat(Star(50, 50, 26, 15, 9), Colours.YellowLight));

    public static readonly Icon Bolt = new("Bolt",
        Solid("M58 4 L18 56 H44 L36 96 L82 40 H54 Z", Colours.YellowLight, Colours.Yellow));

    public static readonly Icon Skull = new("Skull",
        Solid("M50 8 C24 8 10 25 10 46 C10 59 16 66 25 71 L26 84 Q27 91 34 91 H66 Q73 91 74 84 L75 71 C84 66 90 59 90 46 C90 25 76 8 50 8 Z",
            Colours.White, 0xE3D3C3),
        Flat("M33 38 A11 12 0 1 0 33 62 A11 12 0 1 0 33 38 Z M67 38 A11 12 0 1 0 67 62 A11 12 0 1 0 67 38 Z M50 60 L57 72 H43 Z M40 79 H43.5 V91 H40 "
            + "Z M48.5 79 H52 V91 H48.5 Z M57 79 H60.5 V91 H57 Z", Colours.Ink));
}
