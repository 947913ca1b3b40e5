using System.Diagnostics;

namespace Benchmarks;

/// <summary>How fast a full battle runs without a window, on one core. Warm means that almost everybody has fallen once.</summary>
internal sealed class Battle : IBenchmark
{
    private const int WarmUp = 40_000, Rounds = 9, Steps = 1000;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        App.Start(new AppOptions { Seed = 1 }, EndlessBattle.Scene);
        Run(WarmUp);
        var (seconds, bytes, shots) = (new double[Rounds], new double[Rounds], new double[Rounds]);
        for (var round = 0; round < Rounds; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            seconds[round] = Run(Steps);
            bytes[round] = (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
            shots[round] = Scenes.FindAll<BaseBullet>().Count();
        }
        yield return ("times_real_time", Steps * Clock.PhysicsStep / seconds.Median());
        yield return ("bytes_per_step", bytes.Median());
        yield return ("enemies", Scenes.FindAll<Enemy>().Count(static enemy => enemy.IsAlive));
        yield return ("shots_in_flight", shots.Median());
    }

    private static double Run(int steps)
    {
        var start = Stopwatch.GetTimestamp();
        for (var step = 0; step < steps; step++)
            App.Frame(Clock.PhysicsStep);
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
