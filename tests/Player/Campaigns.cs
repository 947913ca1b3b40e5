using System.Diagnostics;

namespace Player;

/// <summary>Plays one campaign or many, and says how they went.</summary>
internal sealed class Campaigns(PlayOptions options)
{
    /// <summary>In two seconds everything is on the disk: half of one is the disk's own.</summary>
    private const double DiskSeconds = 0.5;

    /// <summary>Seconds for which the menu is looked at after the last level.</summary>
    private const float Rest = 1.5f;

    private readonly List<Result> results = [];

    /// <summary>The program's exit code.</summary>
    public int Play()
    {
        using var store = TakeStore(options);
        for (var seed = options.Seeds > 0 ? 1 : options.Seed; seed <= Math.Max(options.Seeds, options.Seed); seed++)
        {
            Play(seed);
            if (options.Seeds == 0)
                break;
        }
        if (options.Seeds > 0)
            Summarise();
        var passed = results.Count(static result => result.IsWon);
        var failed = results.Count - passed + (Log.ErrorCount > 0 ? 1 : 0);
        Console.WriteLine($"{passed} passed, {failed} failed");
        return failed == 0 && passed > 0 ? 0 : 1;
    }

    /// <summary>Null for a game that nobody remembers.</summary>
    public static StoreLock? TakeStore(PlayOptions options) =>
        options.Store is { } folder ? StoreLock.TryTake(folder) ?? throw new FormatException($"A game is running with {folder}.") : null;

    private void Play(int seed)
    {
        using var screen = options.IsInWindow ? new WindowedGame("Tin Brigade", options.Place) : null;
        App.Reset(new AppOptions
        {
            Seed = seed,
            Store = options.Store is { } folder ? new Store(options.Seeds > 0 ? Path.Combine(folder, $"{seed}") : folder) : new Store(),
            Draw = screen is null ? null : screen.Draw,
            IsHeard = screen is not null,
        });
        QanApp.Begin(static () => new OwnSdk());
        var referee = new Referee(Report);
        Scenes.Load(0);
        if (screen is not null)
            Preparation.Begin();
        var player = new ModestPlayer(seed);
        var album = screen is not null && options.Pictures is { } pictures ? new Album(screen, pictures) : null;
        for (var rest = Rest; rest > 0 && screen is not { IsClosed: true };)
        {
            if (referee.Level > options.Levels && IsInMenu)
                rest -= Clock.RealFrameSeconds;
            else
                player.Step();
            if (screen is null)
                App.Frame(Clock.PhysicsStep);
            else
                screen.Step();
            album?.Look(referee.Shown);
            KillInTime();
            if (!referee.IsStuck)
                continue;
            referee.GiveUp();
            break;
        }
    }

    /// <summary>After the last level's windows.</summary>
    private static bool IsInMenu => Scenes.Loaded is [{ Name: ScenesNames.MENU_SCENE_NAME }] && Eyes.FindKey("Play") is not null;

    private void Report(Result result)
    {
        results.Add(result);
        Console.WriteLine(result);
    }

    private void Summarise()
    {
        foreach (var level in results.GroupBy(static result => result.Level))
        {
            var count = level.Count();
            var first = level.Count(static result => result is { IsWon: true, Tries: 1 });
            var won = level.Where(static result => result.IsWon).ToList();
            var health = won.Select(static result => result.Base).DefaultIfEmpty().Average();
            Console.WriteLine($"level={level.Key} first={first * 100 / count}% within_three={won.Count * 100 / count}% base={health:0.00}");
        }
    }

    /// <summary>As a power cut would. Whoever plays faster than the clock must still give the disk its time.</summary>
    private void KillInTime()
    {
        if (options.KillAt is not { } end || Clock.Seconds < end - DiskSeconds)
            return;
        if (Clock.Seconds < end)
        {
            Thread.Sleep((int)(Clock.PhysicsStep * 1000));
            return;
        }
        Process.GetCurrentProcess().Kill();
    }
}
