namespace Player;

/// <summary>Lets newcomers play from an empty store until they are in the second level with their second soldier.</summary>
internal sealed class Newcomers(PlayOptions options)
{
    /// <summary>Seconds: until he gives up, and so many from the first start to his second level are fine.</summary>
    private const double GivesUp = 900, Fine = 240;

    /// <summary>Milliseconds after which a disk that is quiet has all that it was given.</summary>
    private const int DiskTime = 250;

    private WindowedGame? screen;

    /// <summary>The program's exit code.</summary>
    public int Play()
    {
        using var window = screen = options.IsInWindow ? new WindowedGame("Tin Brigade", options.Place) : null;
        var (passed, failed) = (0, 0);
        var (first, last) = options.Seeds > 0 ? (1, options.Seeds) : (options.Seed, options.Seed);
        for (var seed = first; seed <= last; seed++)
        {
            var fault = Play(seed, out var seconds);
            Console.WriteLine($"seed={seed} seconds={seconds:0} {fault ?? "passed"}");
            if (fault is null)
                passed++;
            else
                failed++;
        }
        Console.WriteLine($"{passed} passed, {failed} failed");
        return failed == 0 && passed > 0 ? 0 : 1;
    }

    /// <summary>What went wrong; null if nothing did.</summary>
    private string? Play(int seed, out double seconds)
    {
        if (options.KillAt is not { } cut)
        {
            seconds = Play(seed, new Store(), GivesUp);
            return Judge(seconds);
        }
        var folder = Directory.CreateTempSubdirectory("newcomer").FullName;
        seconds = Play(seed, new Store(folder), cut);
        WaitForDisk(folder);
        if (!IsThrough)
        {
            seconds += Play(seed, new Store(folder), GivesUp);
            WaitForDisk(folder);
        }
        Directory.Delete(folder, recursive: true);
        return Judge(seconds);
    }

    /// <summary>Whoever plays faster than the clock has given it much to write.</summary>
    private static void WaitForDisk(string folder)
    {
        do
            Thread.Sleep(DiskTime);
        while (DateTime.UtcNow - new DirectoryInfo(folder).LastWriteTimeUtc < TimeSpan.FromMilliseconds(DiskTime));
    }

    /// <summary>In his second level.</summary>
    private static bool IsThrough => ProgressManager.LastCompletedLevel == 1 && Scenes.Loaded is not [{ Name: ScenesNames.MENU_SCENE_NAME }]
        && PlayerController.IsInstanceExist && PlayerController.Instance.MainPointToFollow is { CanMove: true }
        && LevelManager.Instance.CurrentLevel is { IsDecided: false };

    private string? Judge(double seconds) =>
        !IsThrough ? $"is stuck at lesson {SaveManager.GameTutorialStateIndex} of the level, {SaveManager.MetaTutorialStateIndex} of the menu"
        : PlayerController.Instance.AliveFriendlyCharacters.Count < 2 ? "has no second soldier"
        : Log.ErrorCount > 0 ? "has seen an error"
        : seconds > Fine && options.KillAt is null ? "took too long" : null;

    /// <summary>The seconds that it took. Nothing is stored at the end, as in a power cut.</summary>
    private double Play(int seed, Store store, double longest)
    {
        App.Reset(new AppOptions { Seed = seed, Store = store, Draw = screen is null ? null : screen.Draw, IsHeard = screen is not null });
        QanApp.Begin(static () => new OwnSdk());
        Scenes.Load(0);
        if (screen is not null)
            Preparation.Begin();
        var player = new Newcomer(seed);
        var album = screen is not null && options.Pictures is { } pictures ? new Diary(screen, pictures) : null;
        while (Clock.RealSeconds < longest && !IsThrough && screen is not { IsClosed: true })
        {
            player.Step();
            if (screen is null)
                App.Frame(Clock.PhysicsStep);
            else
                screen.Step();
            album?.Look();
        }
        return Clock.RealSeconds;
    }
}
