/*
 * Times the reading of a large save and the small costs that come up during play. The load is
 * measured in fresh processes: Measure writes a folder with SaveAYear, and each child reads it
 * through LoadOnce and prints its milliseconds. The currency changes and timers are then measured
 * in this process, after a reset that no longer uses that folder. Times are medians of several
 * runs, while the bytes of the timers come from a single one.
 */
using System.Diagnostics;

namespace Benchmarks;

/// <summary>What saves and balance cost: reading all of them at the start, a change of a balance, a tick of a timer.</summary>
internal sealed class Loading : IBenchmark
{
    /// <summary>The word with which this program is started for one load.</summary>
    public const string OneLoad = "one-load";

    private const int Runs = 7, Changes = 1_000_000, Frames = 1000, Timers = 50;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        var folder = Directory.CreateTempSubdirectory().FullName;
        SaveAYear(folder);
        // Every run reads the same folder, so it must be completely written before and deleted
        // only afterwards. A child prints one number, hence the first.
        yield return ("year_loaded_milliseconds", Enumerable.Range(0, Runs).Select(_ => Processes.Run(OneLoad, folder)[0]).Median());
        Directory.Delete(folder, recursive: true);
        App.Reset(new AppOptions { Seed = 1 });
        yield return ("currency_change_microseconds", Enumerable.Range(0, Runs).Select(static _ => ChangeCurrency("")).Median());
        yield return ("reported_currency_change_microseconds", Enumerable.Range(0, Runs).Select(static _ => ChangeCurrency("shop")).Median());
        yield return ("timer_tick_bytes", TickTimers());
    }

    /// <summary>In a process of its own, so that nothing has been compiled yet.</summary>
    public static void LoadOnce(string folder)
    {
        // Done before the watch starts, so registering the content isn't part of the figure.
        AllContent.Register();
        var watch = Stopwatch.StartNew();
        App.Reset(new AppOptions { Seed = 1, Store = new Store(folder) });
        // Runs the getters of both classes, so that values read only on demand are counted as
        // well.
        foreach (var property in typeof(SaveManager).GetProperties().Concat(typeof(AbTestController).GetProperties()))
            property.GetValue(null);
        Console.WriteLine(watch.Elapsed.TotalMilliseconds);
    }

    private static void SaveAYear(string folder)
    {
        App.Reset(new AppOptions { Seed = 1, Store = new Store(folder) });
        // Spreads 400 cards over four types and ten levels: card 13 gets type 2 and level 4.
        for (var card = 0; card < 400; card++)
            UnitCardsStorage.AddUnitCard((PlayerUnitType)(1 + card % 4), 1 + card % 10, "", false, "", false, UsualSourceType.Free);
        UnitCardsStorage.SaveAll();
        foreach (var tower in Enum.GetValues<TowerUnitType>())
        {
            TowerCardsStorage.AddCardsCount(tower, 50, "");
            TowerSkillsStorage.EquipAbility($"skill_{tower}", tower, 0);
        }
        var tasks = Enumerable.Range(0, 10).Select(static task => new TaskSavedInfo($"TaskInfoLevelPlay.Hard.Any.{task}", TaskType.LevelPlay)).ToList();
        SaveManager.SetTaskSavedInfos(TaskGroupType.Daily, new() { tasksInfoList = tasks });
        // Ends the game before the children open the same folder.
        App.Quit();
    }

    private static double ChangeCurrency(string place)
    {
        // One change is too short to time, so a million are timed together and the mean is
        // returned. The balance keeps growing from one run to the next.
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Changes; i++)
            CurrencyManager.AddCurrency(CurrencyType.Money, 1, AddingType.Prefs, place);
        return watch.Elapsed.TotalMicroseconds / Changes;
    }

    private static double TickTimers()
    {
        // Three kinds, fifty of each, so 150 timers run at once.
        for (var i = 0; i < Timers; i++)
        {
            new BackwardTimer().Start(100_000, null);
            new ForwardTimer().Start(100_000, null);
            new TimeSpanTimer().Start(TimeSpan.FromDays(1), null);
        }
        // One frame goes uncounted, so that what the timers allocate on their first tick stays out
        // of the figure.
        App.Frame(Clock.PhysicsStep);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            App.Frame(Clock.PhysicsStep);
        // Bytes a frame for all timers together, not for one, and only those allocated on this
        // thread.
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }
}
