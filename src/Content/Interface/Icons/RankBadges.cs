using SkiaSharp;
using static Content.Shape;

namespace Content;

/// <summary>One badge for each rank: bronze, silver and gold plates with one to three stripes, and crowned ones with stars for the last.</summary>
public static class RankBadges
{
    private static readonly Colour[] bronze = [0xF0B27A, 0xB06A35, 0xFFE2C0], silver = [0xF2F7FB, 0x8FA4B8, 0x4C7FB0], gold = [0xFFE873, 0xF59A12, 0xC2410C];

    public static readonly Icon Recruit = Plate(1, bronze, 1), Private = Plate(2, bronze, 2), Corporal = Plate(3, bronze, 3),
        Sergeant = Plate(4, silver, 1), Lieutenant = Plate(5, silver, 2), Captain = Plate(6, silver, 3),
        Major = Plate(7, gold, 1), Colonel = Plate(8, gold, 2), General = Plate(9, gold, 3);

    public static readonly Icon Marshal = Crowned(10, Colours.PurpleLight, Colours.Purple, Star(50, 60, 27, 13, 5)),
        Champion = Crowned(11, Colours.BlueLight, Colours.BlueDark, Star(32, 56, 17, 8, 5), Star(68, 56, 17, 8, 5)),
        Hero = Crowned(12, Colours.RedLight, Colours.RedDark, Star(33, 48, 17, 8, 5), Star(67, 48, 17, 8, 5), Star(50, 76, 17, 8, 5)),
        Legend = Crowned(13, 0x6A58D8, 0x241A5E, Star(50, 60, 33, 15, 8));

    /// <summary>From the lowest rank up.</summary>
    public static readonly Icon[] All = [Recruit, Private, Corporal, Sergeant, Lieutenant, Captain, Major, Colonel, General, Marshal, Champion, Hero, Legend];

    private static Icon Crowned(int rank, Colour light, Colour dark, params Func<SKPath>[] stars) => new($"Rank{rank}",
    [
        Solid("M14 30 L2 8 L28 18 L50 -2 L72 18 L98 8 L86 30 Z", Colours.YellowLight, Colours.Yellow),
        Solid("M14 26 H86 V62 Q84 84 50 98 Q16 84 14 62 Z", light, dark),
        .. stars.Select(static star => Flat(star, Colours.YellowLight)),
    ]);

    private static Icon Plate(int rank, Colour[] metal, int stripes)
    {
        var shapes = new List<Shape> { Solid("M50 2 L90 16 V56 Q88 82 50 98 Q12 82 10 56 V16 Z", metal[0], metal[1]) };
        for (var i = 0; i < stripes; i++)
        {
            var y = 46 + (i - (stripes - 1) / 2f) * 17;
            shapes.Add(Flat(FormattableString.Invariant($"M28 {y + 7} L50 {y - 10} L72 {y + 7} V{y + 18} L50 {y + 1} L28 {y + 18} Z"), metal[2]));
        }
        return new Icon($"Rank{rank}", [.. shapes]);
    }
}
