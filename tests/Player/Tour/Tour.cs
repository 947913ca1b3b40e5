namespace Player;

/// <summary>Visits every screen with one finger, takes a picture of each, and says what is wrong there.</summary>
internal sealed class Tour(PlayOptions options)
{
    /// <summary>Seconds of real time for the way into the menu, and for all that follows a press.</summary>
    private const double Arrival = 90, Patience = 8;

    /// <summary>Between finding a key and pressing it.</summary>
    private const double Aims = 0.15;

    private readonly Finger finger = new();
    private WindowedGame screen = null!;

    /// <summary>The program's exit code.</summary>
    public int Visit()
    {
        using var window = screen = new WindowedGame("Tin Brigade");
        App.Reset(new AppOptions { Store = new Store(), Draw = screen.Draw });
        QanApp.Begin(static () => new OwnSdk());
        Guest.Arrive();
        Scenes.Load(0);
        Preparation.Begin();
        if (options.Pictures is { } folder)
            Directory.CreateDirectory(folder);
        if (!WaitFor(IsInMenu, Arrival))
            Console.WriteLine("The menu did not open.");
        var failed = 0;
        var stops = Stops.All.SkipWhile(stop => options.From is { } first && stop.Name != first).ToList();
        foreach (var stop in stops)
        {
            var fault = Visit(stop);
            Console.WriteLine($"{stop.Name}: {fault ?? "fine"}");
            if (fault is null)
                continue;
            failed++;
            ReturnToMenu();
        }
        Console.WriteLine($"{stops.Count - failed} passed, {failed} failed");
        return failed == 0 && stops.Count > 0 ? 0 : 1;
    }

    /// <summary>What is wrong with it; null if nothing is.</summary>
    private string? Visit(Stop stop)
    {
        var errors = Log.ErrorCount;
        if (!Follow(stop.Presses))
            return "there is no way to it";
        if (!WaitFor(stop.IsThere))
            return "it does not open";
        Rest(stop.Settles);
        if (options.Pictures is { } folder)
        {
            using var picture = screen.TakePicture();
            picture.Save(Path.Combine(folder, $"{stop.Name}.png"));
        }
        if (Writing.FindFault() is { } fault)
            return fault;
        if (stop.Back.Length > 0 && (!Follow(stop.Back) || !WaitFor(() => !stop.IsThere())))
            return "there is no way out of it";
        return Log.ErrorCount > errors ? "it logged an error" : null;
    }

    private bool Follow(Press[] presses)
    {
        foreach (var press in presses)
        {
            if (!WaitFor(() => press() is not null))
                return false;
            Rest(Aims);
            if (press() is { } point)
                finger.Tap(point);
        }
        return true;
    }

    /// <summary>After a fault nobody knows what lies open.</summary>
    private void ReturnToMenu()
    {
        Scenes.Load(ScenesNames.MENU_SCENE_NAME);
        Rest(Aims);
        WaitFor(IsInMenu);
    }

    private static bool IsInMenu() => Eyes.FindKey("Play") is not null;

    private void Rest(double seconds)
    {
        for (var end = Clock.RealSeconds + seconds; Clock.RealSeconds < end && !screen.IsClosed;)
            screen.Step();
    }

    private bool WaitFor(Func<bool> happens, double seconds = Patience)
    {
        for (var end = Clock.RealSeconds + seconds; !happens(); screen.Step())
        {
            if (Clock.RealSeconds > end || screen.IsClosed)
                return false;
        }
        return true;
    }
}
