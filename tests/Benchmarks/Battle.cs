using System.Diagnostics;

namespace Benchmarks;

/// <summary>How fast a full battle runs without a window, on one core: from engine parts alone, and with all the rules of the game.</summary>
internal sealed class Battle : IBenchmark
{
    /// <summary>The word with which this program is started for the game alone: the runtime would else have fitted the engine to the other fight.</summary>
    public const string GameAlone = "game-alone";

    private const int WarmUp = 10_000, Rounds = 9, Steps = 1000;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        var fight = EngineFight.Open();
        EndlessBattle.Run(WarmUp);
        var (rays, blows) = (fight.Rays, fight.Blows);
        var (speed, bytes) = Time();
        yield return ("times_real_time", speed);
        yield return ("bytes_per_step", bytes);
        yield return ("sight_rays_per_step", (double)(fight.Rays - rays) / (Rounds * Steps));
        yield return ("blows_per_step", (double)(fight.Blows - blows) / (Rounds * Steps));

        var game = Processes.Run(GameAlone);
        yield return ("game_times_real_time", game[0]);
        yield return ("game_bytes_per_step", game[1]);
        yield return ("game_enemies", game[2]);
        yield return ("game_shots_in_flight", game[3]);
    }

    /// <summary>Prints its figures.</summary>
    public static void PlayGame()
    {
        EndlessBattle.WarmUp();
        var (speed, bytes) = Time();
        Console.WriteLine(speed);
        Console.WriteLine(bytes);
        Console.WriteLine(Scenes.FindAll<Enemy>().Count(static enemy => enemy.IsAlive));
        Console.WriteLine(Scenes.FindAll<BaseBullet>().Count());
    }

    private static (double TimesRealTime, double BytesPerStep) Time()
    {
        var seconds = new double[Rounds];
        var bytes = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            EndlessBattle.Run(Steps);
            seconds[round] = Stopwatch.GetElapsedTime(start).TotalSeconds;
            bytes[round] = (double)(GC.GetAllocatedBytesForCurrentThread() - before) / Steps;
        }
        return (Steps * Clock.PhysicsStep / seconds.Median(), bytes.Median());
    }
}
