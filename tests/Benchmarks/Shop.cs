using System.Diagnostics;

namespace Benchmarks;

/// <summary>
/// Opens each package of the shop a million times. How far the share of an entry is from its chance is told in percent points,
/// without promises and first openings, which have lists of their own.
/// </summary>
internal sealed class Shop : IBenchmark
{
    private const int Openings = 1_000_000;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        App.Reset(new AppOptions { Seed = 1 });
        PlexaDefaultConfig.Config.tower_upgrade_available_level = 1;
        var (slowest, farthest) = (double.MaxValue, 0d);
        foreach (var (type, info) in AbTestController.SeparatedShopPackagesInfos)
        {
            var speed = Speed(type, info);
            var error = ShareError(type, info) * 100;
            slowest = Math.Min(slowest, speed);
            farthest = Math.Max(farthest, error);
            yield return ($"{type}_openings_per_second", speed);
            yield return ($"{type}_points_from_chance", error);
        }
        yield return ("openings_per_second", slowest);
        yield return ("points_from_chance", farthest);
    }

    private static double Speed(PackageType type, PackageObjectInfo info)
    {
        var draw = new PackageDraw(type, info);
        var saved = new PackageSavedInfo();
        draw.Complete(saved);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Openings; i++)
            draw.Open(saved, out _, out _);
        return Openings / Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    private static double ShareError(PackageType type, PackageObjectInfo info)
    {
        info.hasGuaranteedReward = false;
        info.packageRewardInfoOnConcreteOpening.Clear();
        var draw = new PackageDraw(type, info);
        var saved = new PackageSavedInfo();
        var counts = new Dictionary<RewardInfo, int>();
        draw.Complete(saved);
        for (var i = 0; i < Openings; i++)
        {
            foreach (var reward in draw.Open(saved, out _, out _))
                counts[reward] = counts.GetValueOrDefault(reward) + 1;
        }
        return draw.ListAfter(saved, out _).Max(entry =>
            Math.Abs((double)counts.GetValueOrDefault(entry.rewardInfo!) / Openings - Math.Min(entry.chance, 1)));
    }
}
