namespace Benchmarks;

/// <summary>Ten minutes of a full battle. Fails if anything piles up.</summary>
internal sealed class LongBattle : IBenchmark
{
    private const int Minutes = 10, StepsAMinute = 3000;

    /// <summary>Battles come and go in waves, so that a few more copies may be out than ever before.</summary>
    private const double MostGrowth = 1.05;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        EndlessBattle.WarmUp();
        var before = Count();
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        EndlessBattle.Run(Minutes * StepsAMinute);
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        foreach (var (name, count) in Count())
        {
            if (count > before[name] * MostGrowth)
                throw new InvalidOperationException($"{name} grew from {before[name]} to {count}.");
            yield return (name, count);
        }
        yield return ("bytes_per_step", (double)allocated / (Minutes * StepsAMinute));
    }

    private static Dictionary<string, double> Count() => new()
    {
        ["heap_kilobytes"] = GC.GetTotalMemory(forceFullCollection: true) / 1024,
        ["nodes"] = Scenes.FindAll<Component>().Select(static component => component.Node).Distinct().Count(),
        ["pooled_copies"] = Pool.Count,
        ["bodies"] = Physics.World.BodyCount,
        ["tweens"] = Tweens.Count,
    };
}
