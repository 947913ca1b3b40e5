using System.Diagnostics;

namespace Benchmarks;

/// <summary>How fast a full battle runs without a window, on one core.</summary>
internal sealed class Battle : IBenchmark
{
    private const int Rounds = 9, Steps = 1000;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        EndlessBattle.WarmUp();
        var (seconds, bytes, shots) = (new double[Rounds], new double[Rounds], new double[Rounds]);
        for (var round = 0; round < Rounds; round++)
        {
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            EndlessBattle.Run(Steps);
            seconds[round] = Stopwatch.GetElapsedTime(start).TotalSeconds;
            bytes[round] = (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
            shots[round] = Scenes.FindAll<BaseBullet>().Count();
        }
        yield return ("times_real_time", Steps * Clock.PhysicsStep / seconds.Median());
        yield return ("bytes_per_step", bytes.Median());
        yield return ("enemies", Scenes.FindAll<Enemy>().Count(static enemy => enemy.IsAlive));
        yield return ("shots_in_flight", shots.Median());
    }
}
