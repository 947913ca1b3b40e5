using System.Diagnostics;
using System.Globalization;
using Desktop;

namespace Benchmarks;

/// <summary>
/// How long a player waits: from the start of the process to the first picture, and from there to a full battle, without the time
/// that a title takes for its own sake. Each run is a process of its own.
/// </summary>
internal sealed class Start : IBenchmark
{
    /// <summary>The word with which this program is started for one run.</summary>
    public const string OneRun = "one-start";

    private const int Runs = 7;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        var runs = Enumerable.Range(0, Runs).Select(static _ => Run()).ToArray();
        yield return ("splash_seconds", runs.Select(static run => run.Splash).Median());
        yield return ("playable_seconds", runs.Select(static run => run.Playable).Median());
    }

    /// <summary>Does what the game's own program does, and prints both times.</summary>
    public static void RunOnce()
    {
        var content = Task.Run(AllContent.Register);
        using var game = new WindowedGame("Tin Brigade", View.CanvasSize / 2);
        content.GetAwaiter().GetResult();
        App.Start(new AppOptions { Draw = game.Draw, IsHeard = true }, Title.Scene);
        game.Step();
        using var process = Process.GetCurrentProcess();
        var splash = DateTime.Now - process.StartTime;
        var begin = Stopwatch.GetTimestamp();
        Preparation.Begin();
        Scenes.Load(Skirmish.Scene);
        game.Step();
        Console.WriteLine($"{OneRun} {splash.TotalSeconds} {Stopwatch.GetElapsedTime(begin).TotalSeconds}");
    }

    private static (double Splash, double Playable) Run()
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, OneRun) { RedirectStandardOutput = true })!;
        var lines = process.StandardOutput.ReadToEnd().Split('\n');
        process.WaitForExit();
        return lines.FirstOrDefault(static line => line.StartsWith(OneRun))?.Split(' ') is [_, var splash, var playable]
            ? (double.Parse(splash, CultureInfo.InvariantCulture), double.Parse(playable, CultureInfo.InvariantCulture))
            : throw new InvalidOperationException("The game did not start.");
    }
}
