/*
 * Checks that saves survive a sudden end and that leaving a level is fair. Measure starts many
 * copies of this program, each of which shops in a folder of its own through Play until
 * PlayAndKill ends it. Afterwards every folder is opened and checked, one by one, in this process.
 * Desert then does its part without other processes, with a new store for each level.
 */
using System.Diagnostics;
using System.Globalization;
using Content.Tests;
using Game.Tests;

namespace Benchmarks;

/// <summary>
/// Kills a game at random moments of a shopping spree, and looks at what the next start finds.
/// Then leaves and continues levels at random, and counts whether they gave a coin more or less than they hold.
/// </summary>
internal sealed class Kills : IBenchmark
{
    /// <summary>The word with which this program is started to be killed.</summary>
    public const string OneGame = "one-spree";

    private const int Games = 200, AtOnce = 8, LongestGame = 5000;
    private const int Levels = 20;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        var folder = Directory.CreateTempSubdirectory().FullName;
        var played = new double[Games];
        // Each game has its own folder, seed and slot in the array, so the threads need no lock.
        // At most eight games run at once.
        Parallel.For(0, Games, new ParallelOptions { MaxDegreeOfParallelism = AtOnce },
            game => played[game] = PlayAndKill(Path.Combine(folder, $"{game}"), game));

        var (wrong, lost) = (0, 0d);
        for (var game = 0; game < Games; game++)
        {
            if (Spree.Check(new Store(Path.Combine(folder, $"{game}"))) is { } fault)
            {
                Console.Error.WriteLine($"Game {game}: {fault}");
                wrong++;
            }
            // Compares the last time a game printed with the time its store holds. The largest gap
            // is kept, and it can't fall below 0.
            lost = Math.Max(lost, played[game] - App.Store.GetFloat(Spree.Played));
        }
        Directory.Delete(folder, recursive: true);
        yield return ("killed_games", Games);
        yield return ("games_where_money_and_goods_disagree", wrong);
        yield return ("most_seconds_lost", lost);
        var (desertions, unfair) = Desert();
        yield return ("times_a_level_was_left", desertions);
        yield return ("levels_that_gave_more_or_less", unfair);
    }

    private static (int Desertions, int Unfair) Desert()
    {
        var (desertions, unfair) = (0, 0);
        for (var level = 0; level < Levels; level++)
        {
            var folder = Directory.CreateTempSubdirectory().FullName;
            App.Reset(new AppOptions { Store = new Store(folder) });
            var deserter = new Deserter(level, folder);
            // Fight returns null for a fair level, otherwise a description of what went wrong.
            if (deserter.Fight() is { } fault)
            {
                Console.Error.WriteLine($"Level {level}: {fault}");
                unfair++;
            }
            desertions += deserter.Desertions;
            Directory.Delete(folder, recursive: true);
        }
        return (desertions, unfair);
    }

    /// <summary>Plays until it is killed, and says all the time how far it is.</summary>
    public static void Play(string folder, int seed)
    {
        AllContent.Register();
        var dice = new Random(seed);
        App.Reset(new AppOptions { Seed = seed, Store = new Store(folder) });
        var clock = Stopwatch.StartNew();
        while (true)
        {
            Spree.Play(dice);
            // The frame is as long as the game's clock lags behind real time: at 1.25 seconds with
            // the clock at 1.20 it lasts 0.05. So the printed seconds are real ones.
            App.Frame((float)(clock.Elapsed.TotalSeconds - Clock.RealSeconds));
            // Printed only after the frame, so the parent never counts time that the game hasn't
            // played.
            Console.WriteLine(Clock.RealSeconds);
            Thread.Sleep(10);
        }
    }

    private static double PlayAndKill(string folder, int seed)
    {
        using var process = Processes.Start(OneGame, folder, $"{seed}");
        var played = 0d;
        // Reads while the game runs; a full pipe would otherwise block the game at its next line.
        var reader = Task.Run(() =>
        {
            while (process.StandardOutput.ReadLine() is { } line)
            {
                if (double.TryParse(line, CultureInfo.InvariantCulture, out var seconds))
                    played = seconds;
            }
        });
        // Between half a second and just under five, drawn from the seed. The time includes the
        // start of the process, so an early kill may come before the first line.
        Thread.Sleep(new Random(seed).Next(500, LongestGame));
        process.Kill();
        // The kill closes the output, which ends the reader's loop. Waiting for it makes sure that
        // the last line has reached played before it is returned.
        reader.Wait();
        process.WaitForExit();
        return played;
    }
}
