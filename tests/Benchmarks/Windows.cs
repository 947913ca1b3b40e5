using System.Diagnostics;

namespace Benchmarks;

/// <summary>For each window: milliseconds to open it, those of the longest frame while it comes in, and the memory that it takes in a frame at rest.</summary>
internal sealed class Windows : IBenchmark
{
    private const int Times = 5, Frames = 20, StillFrames = 100, LandingFrames = 400;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        using var game = new WindowedGame("Windows", View.Column / 2);
        App.Start(new AppOptions { Seed = 1, Draw = game.Draw }, GameScene.Scene); // some windows ask for a level
        Play(game, LandingFrames);
        Cameras.Main!.IsOn = false;
        foreach (var (_, type) in WindowManager.Instance.windowsPrefabPaths)
        {
            Open(game, type); // code that runs for the first time is slow
            var times = Enumerable.Range(0, Times).Select(_ => Open(game, type)).ToArray();
            yield return ($"{type}_open_ms", times.Select(static time => time.Opening).Median());
            yield return ($"{type}_longest_frame_ms", times.Select(static time => time.Frame).Median());
            yield return ($"{type}_bytes_at_rest", BytesAtRest(game));
        }
    }

    private static (double Opening, double Frame) Open(WindowedGame game, WindowType type)
    {
        WindowManager.Instance.HideAllActiveWindows();
        Play(game, Frames);
        var start = Stopwatch.GetTimestamp();
        WindowManager.Instance.ShowWindow(type);
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, Play(game, Frames));
    }

    private static double BytesAtRest(WindowedGame game)
    {
        Play(game, StillFrames);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(game, StillFrames);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / StillFrames;
    }

    /// <summary>The longest frame in milliseconds.</summary>
    private static double Play(WindowedGame game, int frames)
    {
        var longest = 0d;
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Step(Clock.PhysicsStep);
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return longest;
    }
}
