/*
 * Opens a window, brings a scene to the state worth measuring, and times drawn frames at each
 * wanted quality. Battles are first played without drawing, which isDrawn controls, while the
 * water scene draws from its start and leaves the measuring to WaterFrame. Each measurement opens
 * its own game and disposes of it when its values have been read.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>How fast a full battle is drawn at 540 × 960, and at 960 × 540: pictures a second, and calls to the graphics card.</summary>
internal sealed class Frame : IBenchmark
{
    private const int Frames = 60;

    /// <summary>Frames that nobody measures: for another quality, other meshes are made in the background, and finer ones are drawn until then.</summary>
    private const int WarmUp = 90;

    private const float BattleSeconds = 15;

    private static readonly (string Name, int Index)[] levels = [("low", 0), ("high", Quality.Levels.Count - 1)];

    private bool isDrawn;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        var upright = View.Column / 2;
        // The list is filled at once and in order, so one window is closed before the next opens.
        // The wide shape is measured at the high level only.
        return
        [
            .. Measure("", upright, levels), .. Measure("wide_", new Vector2(upright.Y, upright.X), levels[1]), .. MeasureWater(upright),
        ];
    }

    private static IEnumerable<(string Name, double Value)> MeasureWater(Vector2 size)
    {
        using var game = new WindowedGame("Water", size);
        var water = new WaterFrame(game);
        App.Start(new AppOptions { Seed = 1, Draw = game.Draw }, new SceneRecipe("Water", -1, water.Build));
        foreach (var (name, level) in levels)
        {
            Quality.Index = level;
            yield return ($"{name}_water_share", water.Share());
        }
    }

    private IEnumerable<(string Name, double Value)> Measure(string shape, Vector2 size, params (string Name, int Index)[] wanted)
    {
        isDrawn = false;
        using var game = new WindowedGame("Battle", size);
        App.Start(new AppOptions { Seed = 1, Draw = () => Draw(game) }, EndlessBattle.Scene);
        for (var seconds = 0f; seconds < BattleSeconds; seconds += Clock.PhysicsStep)
            App.Frame(Clock.PhysicsStep);
        // Frames of no length let that work finish without moving the battle on; with no land in
        // the scene the loop ends at once.
        while (Scenes.Find<Land>() is { IsWhole: false })
            App.Frame(0); // its far parts are made in the background
        isDrawn = true;
        foreach (var (name, level) in wanted)
        {
            // Set before Seconds, whose unmeasured frames then absorb the change.
            Quality.Index = level;
            yield return ($"{shape}{name}_fps", 1 / Seconds(game));
            yield return ($"{shape}{name}_draw_calls", game.DrawCalls);
        }
    }

    private void Draw(WindowedGame game)
    {
        if (isDrawn)
            game.Draw();
    }

    private static double Seconds(WindowedGame game)
    {
        var frames = new double[Frames];
        // Frames -90 to -1 are drawn but not kept; 0 to 59 fill the array. The median keeps a
        // single slow frame from spoiling the result.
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
