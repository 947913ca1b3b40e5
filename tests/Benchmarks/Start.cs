using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>
/// How long a player waits: from the start of the process to the first picture and to a level, without the time that a title takes for its own sake,
/// and behind the map that covers the way from the menu into a level. Each run is a process of its own.
/// </summary>
internal sealed class Start : IBenchmark
{
    /// <summary>The word with which this program is started for one run.</summary>
    public const string OneRun = "one-start";

    private const int Runs = 7, FramesInMenu = 10;

    private static readonly Vector2 size = new(960, 540);

    public IEnumerable<(string Name, double Value)> Measure()
    {
        var runs = Enumerable.Range(0, Runs).Select(static _ => Run()).ToArray();
        yield return ("splash_seconds", runs.Select(static run => run.Splash).Median());
        yield return ("playable_seconds", runs.Select(static run => run.Playable).Median());
        yield return ("covered_seconds", runs.Select(static run => run.Covered).Median());
    }

    /// <summary>Does what the game's own program does, and prints both times.</summary>
    public static void RunOnce()
    {
        var title = Task.Run(static () => Title.Still(size));
        var content = Task.Run(AllContent.Register);
        using var game = new WindowedGame("Tin Brigade", size);
        using (var picture = title.GetAwaiter().GetResult())
            game.Show(picture);
        var splash = SinceStart();
        content.GetAwaiter().GetResult();
        Preparation.Begin();
        App.Start(new AppOptions { Draw = game.Draw, IsHeard = true }, Title.Scene);
        game.Step();
        LoadLevel(game);
        var playable = SinceStart();
        Scenes.Load(MenuScene.Scene);
        for (var frame = 0; frame < FramesInMenu; frame++)
            game.Step();
        var begin = Stopwatch.GetTimestamp();
        LoadLevel(game);
        Console.WriteLine($"{OneRun} {splash.TotalSeconds} {playable.TotalSeconds} {Stopwatch.GetElapsedTime(begin).TotalSeconds}");
    }

    private static TimeSpan SinceStart()
    {
        using var process = Process.GetCurrentProcess();
        return DateTime.Now - process.StartTime;
    }

    /// <summary>Until its first picture.</summary>
    private static void LoadLevel(WindowedGame game)
    {
        var isCreated = false;
        LevelManager.OnLevelCreated += _ => isCreated = true;
        Scenes.Load(GameScene.Scene);
        while (!isCreated)
            game.Step(Clock.PhysicsStep);
    }

    private static (double Splash, double Playable, double Covered) Run()
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, OneRun) { RedirectStandardOutput = true })!;
        var lines = process.StandardOutput.ReadToEnd().Split('\n');
        process.WaitForExit();
        return lines.FirstOrDefault(static line => line.StartsWith(OneRun))?.Split(' ') is [_, var splash, var playable, var covered]
            ? (Read(splash), Read(playable), Read(covered))
            : throw new InvalidOperationException("The game did not start.");
    }

    private static double Read(string seconds) => double.Parse(seconds, CultureInfo.InvariantCulture);
}
