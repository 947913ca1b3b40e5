using static Game.CurrencyType;

namespace Content;

/// <summary>What it takes to rise, and what each rank opens: never more than three things, as the screen of a new rank has no room for a fourth.</summary>
internal static class Ranks
{
    /// <summary>Points from each rank to the next. A built tower gives one, and so does each further star.</summary>
    private static readonly int[] points = [2, 4, 10, 16, 20, 24, 28, 32, 40, 50];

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
        [PlayerUnitType.Shotgun] = 2,
        [PlayerUnitType.RocketBomber] = 3,
        [PlayerUnitType.GrenadeBomber] = 4,
        [PlayerUnitType.MiniGun] = 5,
        [PlayerUnitType.PlasmaGun] = 6,
        [PlayerUnitType.BoomerangThrower] = 7,
        [PlayerUnitType.Robot] = 8,
    };

    /// <summary>The nine places of the squad field.</summary>
    public static List<PlaceUnlockSettings> Places =>
        [Rank(1), Rank(1), Rank(2), Rank(3), ForSale(50, Gold, order: 1), Rank(5), ForSale(100, Gold, order: 2), Rank(7), Rank(9)];

    /// <summary>Points that an advertisement gives after a level, by the level from which it does.</summary>
    public static Dictionary<int, int> OfferedPoints => new() { [2] = 2, [5] = 4, [10] = 6 };

    private static PlaceUnlockSettings Rank(int rank) => new() { neededRank = rank };

    private static PlaceUnlockSettings ForSale(int price, CurrencyType currency, int order) =>
        new() { isUnlockByRank = false, price = price, currencyType = currency, unlockOrder = order };
}
