using System.Diagnostics;

namespace Benchmarks;

/// <summary>What a full battle asks of the physics, without any rules of the game.</summary>
internal sealed class BattlePhysics : IBenchmark
{
    private const int WarmUp = 10_000, Rounds = 9, Round = 1000;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        var battle = BattleLoad.Open();
        Run(WarmUp);
        var (rays, blows) = (battle.Rays, battle.Blows);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var rounds = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
            rounds[round] = Run(Round);
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        yield return ("sight_rays_per_step", (battle.Rays - rays) / (double)(Rounds * Round));
        yield return ("blows_per_step", (battle.Blows - blows) / (double)(Rounds * Round));
        yield return ("bytes_per_step", bytes / (Rounds * Round));
        yield return ("microseconds_per_step", rounds.Median() * 1e6 / Round);
        yield return ("times_real_time", Round * Clock.PhysicsStep / rounds.Median());
    }

    private static double Run(int steps)
    {
        var start = Stopwatch.GetTimestamp();
        for (var step = 0; step < steps; step++)
            App.Frame(Clock.PhysicsStep);
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
