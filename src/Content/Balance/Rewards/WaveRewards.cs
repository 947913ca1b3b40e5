using static Content.Prizes;

namespace Content;

/// <summary>
/// What each cleared wave earns in the menu. Levels with more waves pay more, and the last wave brings a package, a golden one in the longest.
/// </summary>
internal static class WaveRewards
{
    private static readonly WaveRewardInfo package = Package(PackageType.Regular), goldBox = Package(PackageType.Gold);

    public static RemoteWaveRewardSettings Table => new()
    {
        isEnableWaveRewards = true,
        rewardsByWave =
        [
            Level(Money(60), package),
            Level(Money(60), Cards(4), package),
            Level(Money(60), Cards(4), Gold(5), package),
            Level(MoneyOf(hours: 2), Cards(5), Gold(5), TowerCards(10), package),
            Level(MoneyOf(hours: 3), Cards(6), Gold(10), TowerCards(12), Tickets(1), goldBox),
        ],
    };

    private static RewardInfoByWaveCount Level(params WaveRewardInfo[] waves) =>
        new() { waveRewardInfos = [.. waves.Select(static wave => new WaveRewardInfoList { waveRewardInfos = [wave] })] };

    private static WaveRewardInfo Package(PackageType type) => new() { isPackageReward = true, packageType = type };

    /// <summary>As much as the player earns while away in that time.</summary>
    private static WaveRewardInfo MoneyOf(int hours) => new() { isFromIdleReward = true, idleRewardHourMultiplier = hours, rewardInfo = Money(0) };
}
