/*
 * Opens one window at half the canvas size, starts the battle picture in it and times it at the
 * first and the last quality level. The scene carries over from one level to the next.
 */
using System.Diagnostics;
using Desktop;

namespace Benchmarks;

/// <summary>How fast a full battle is drawn at 540 × 960: pictures a second, and calls to the graphics card.</summary>
internal sealed class Frame : IBenchmark
{
    private const int WarmUp = 10, Frames = 60;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        using var game = new WindowedGame("Battle", View.CanvasSize / 2);
        App.Start(new AppOptions { Seed = 1, Draw = game.Draw }, new SceneRecipe("Battle", -1, BattlePicture.Build));
        foreach (var (name, level) in new[] { ("low", 0), ("high", Quality.Levels.Count - 1) })
        {
            Quality.Index = level;
            // Seconds must run before the draw calls are read, so that they belong to this level.
            yield return ($"{name}_fps", 1 / Seconds(game));
            yield return ($"{name}_draw_calls", game.DrawCalls);
        }
    }

    private static double Seconds(WindowedGame game)
    {
        var frames = new double[Frames];
        // Frames below zero are drawn but not recorded, so the cost of a change of level stays out
        // of the median.
        for (var frame = -WarmUp; frame < Frames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            game.Step(Clock.PhysicsStep);
            if (frame >= 0)
                frames[frame] = Stopwatch.GetElapsedTime(start).TotalSeconds;
        }
        return frames.Median();
    }
}
