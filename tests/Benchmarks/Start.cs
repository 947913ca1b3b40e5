using System.Diagnostics;
using Desktop;

namespace Benchmarks;

/// <summary>How long a player waits for the first picture, and then for the battle. Each run is a process of its own.</summary>
internal sealed class Start : IBenchmark
{
    /// <summary>The word with which this program is started for one run.</summary>
    public const string OneRun = "one-start";

    private const int Runs = 7;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        var runs = Enumerable.Range(0, Runs).Select(static _ => Processes.Run(OneRun)).ToArray();
        yield return ("splash_seconds", runs.Select(static run => run[0]).Median());
    }

    /// <summary>Does what the game's own program does, and prints when the first picture stood.</summary>
    public static void RunOnce()
    {
        using var game = new WindowedGame("Tin Brigade");
        AllContent.Register();
        App.Reset(new AppOptions { Draw = game.Draw, IsHeard = true });
        Scenes.Load(0);
        game.Step();
        using var process = Process.GetCurrentProcess();
        Console.WriteLine((DateTime.Now - process.StartTime).TotalSeconds);
    }
}
