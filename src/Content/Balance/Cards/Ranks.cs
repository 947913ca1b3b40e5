using static Game.CurrencyType;

namespace Content;

/// <summary>What it takes to rise, and what each rank opens. The last one is an honour alone, for whoever has come to the end of the campaign.</summary>
internal static class Ranks
{
    /// <summary>Points from each rank to the next; nothing follows the last. A built tower gives one, and so does each further star.</summary>
    private static readonly int[] points = [2, 4, 8, 8, 10, 14, 16, 18, 24, 30, 81, 120, 0];

    public static RanksDataList Thresholds => new()
    {
        ranksData = [.. points.Select(static (needed, i) => new RankData
        {
            level = i + 1, rankInfo = new() { pointsNeededForNextRank = needed, rankKey = $"rank_{i + 1}" },
        })],
    };

    /// <summary>The rank from which packages give each kind; the others come from the beginning.</summary>
    public static Dictionary<PlayerUnitType, int> Soldiers => new()
    {
        [PlayerUnitType.RocketBomber] = 3,
        [PlayerUnitType.Shotgun] = 5,
        [PlayerUnitType.MiniGun] = 7,
        [PlayerUnitType.GrenadeBomber] = 9,
        [PlayerUnitType.PlasmaGun] = 10,
        [PlayerUnitType.BoomerangThrower] = 11,
        [PlayerUnitType.Robot] = 12,
    };

    /// <summary>The nine places of the squad field.</summary>
    public static List<PlaceUnlockSettings> Places =>
        [Rank(1), Rank(1), Rank(2), Rank(4), ForSale(50, Gold, order: 1), Rank(6), ForSale(100, Gold, order: 2), Rank(8), Rank(11)];

    /// <summary>Points that an advertisement gives after a level, by the level from which it does.</summary>
    public static Dictionary<int, int> OfferedPoints => new() { [2] = 2, [5] = 4, [10] = 6 };

    private static PlaceUnlockSettings Rank(int rank) => new() { neededRank = rank };

    private static PlaceUnlockSettings ForSale(int price, CurrencyType currency, int order) =>
        new() { isUnlockByRank = false, price = price, currencyType = currency, unlockOrder = order };
}
