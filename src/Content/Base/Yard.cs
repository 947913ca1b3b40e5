using static Content.Barriers;
using static Content.Goods;

namespace Content;

/// <summary>What a garrison leaves round its base, in every level. The squad gets past on all sides.</summary>
internal static class Yard
{
    public static readonly Thing[] Things =
    [
        new(Sandbags, -5.7f, 0.4f, 78), new(Sandbags, 5.7f, 0.4f, -78), new(Sacks, 5.4f, -2.6f, 30),
        new(CampLife.Tent, -4, -4.4f, 150, 0.9f), new(Crate, 3.5f, -3.9f, 12), new(Crate, 4.4f, -4.1f, 40, 0.8f), new(Barrel, 2.7f, -4.2f),
        new(BaseWall, -1.9f, -5.4f, -8), new(BaseWall, 0, -5.5f), new(BaseWall, 1.9f, -5.4f, 8),
    ];
}
