namespace Player;

/// <summary>
/// Visits every screen with one finger, drags its window from one shape to the other and back there, takes a picture of each shape, and says what is wrong.
/// </summary>
internal sealed class Tour(PlayOptions options)
{
    /// <summary>Seconds of game time for the way into the menu, for a whole battle, and for all else that follows a press.</summary>
    private const double Arrival = 90, Battle = 900, Patience = 20;

    /// <summary>Between finding a key and pressing it: what costs something does not listen to a quicker finger.</summary>
    private const double Aims = 1.05;

    /// <summary>From one click to the next: he double clicks everything, and must get where a single click leads.</summary>
    private const double DoubleClick = 0.2;

    /// <summary>Nobody watches a battle, and few how a screen comes to rest: only one in so many frames is drawn.</summary>
    private const int Battling = 25, Resting = 10;

    /// <summary>Sizes of the window on the way from one shape to the other, and seconds until the screen has followed.</summary>
    private const int Pulls = 4;
    private const double Follows = 0.8;

    private readonly Finger finger = new();
    private WindowedGame screen = null!;
    private Store store = new();
    private int frames, unseenFrames = 1;

    /// <summary>The program's exit code.</summary>
    public int Visit()
    {
        using var window = screen = new WindowedGame("Tin Brigade", options.Place);
        Device.Language = options.IsStrange ? Writing.BeginStrangeLanguage() : options.Language ?? Device.Language;
        if (options.Pictures is { } folder)
            Directory.CreateDirectory(folder);
        var stops = Stops.All.SkipWhile(stop => options.From is { } first && stop.Name != first).ToList();
        if (stops is [{ Guest: null }, ..])
            Begin(Guest.Veteran);
        var failed = 0;
        foreach (var stop in stops)
        {
            var fault = Visit(stop);
            Console.WriteLine($"{stop.Name}: {fault ?? "fine"}");
            if (fault is not null)
                failed++;
        }
        Console.WriteLine($"{stops.Count - failed} passed, {failed} failed");
        return failed == 0 && stops.Count > 0 ? 0 : 1;
    }

    /// <summary>What is wrong with it; null if nothing is.</summary>
    private string? Visit(Stop stop)
    {
        var errors = Log.ErrorCount;
        if (stop.Guest is { } guest)
            Begin(guest);
        else if (stop.IsAfterRestart)
            Restart();
        if (!Follow(stop.Presses))
            return GiveUp(stop, "there is no way to it");
        var isEndOfBattle = stop.IsFoughtFor || stop.IsWaitedFor;
        if (!(isEndOfBattle ? EndBattle(stop) : WaitFor(stop.IsThere, stop.Presses is [] ? Arrival : Patience)))
            return GiveUp(stop, "it does not open");
        Rest(stop.Settles);
        var fault = Look(stop.Name);
        if (stop.Back.Length > 0 && !Leave(stop))
            return GiveUp(stop, fault ?? "there is no way out of it");
        return fault ?? (Log.ErrorCount > errors ? "it logged an error" : null);
    }

    /// <summary>In the shape in which it opened, in the other one, and in the first again.</summary>
    private string? Look(string name)
    {
        var (shape, keys) = (View.Size, new KeysInReach());
        var fault = Writing.FindFault();
        Drag(new Vector2(shape.Y, shape.X));
        var faultWhenTurned = Read($"{name}-turned") ?? keys.FindLost();
        Drag(shape);
        fault ??= Read(name) ?? keys.FindMoved();
        return fault ?? (faultWhenTurned is null ? null : $"{faultWhenTurned}, in the other shape");
    }

    private void Drag(Vector2 size)
    {
        var before = View.Size;
        for (var pull = 1; pull <= Pulls; pull++)
        {
            screen.Resize(Vector2.Lerp(before, size, pull / (float)Pulls));
            screen.Step(Clock.PhysicsStep);
        }
        Rest(Follows);
    }

    private string? Read(string name)
    {
        TakePicture(name);
        foreach (var text in Writing.FindSmall().Distinct())
            Console.WriteLine($"  small: {text}");
        return Writing.FindFault();
    }

    private void TakePicture(string name)
    {
        if (options.Pictures is not { } folder)
            return;
        using var picture = screen.TakePicture();
        picture.Save(Path.Combine(folder, $"{name}.png"));
    }

    /// <summary>Somebody starts the game for the first time in this tour.</summary>
    private void Begin(Action guest)
    {
        store = new Store();
        Restart(guest);
        WaitFor(IsInMenu, Arrival);
    }

    private void Restart(Action? before = null)
    {
        if (App.IsDrawn)
            App.Quit();
        App.Reset(new AppOptions { Seed = 1, Store = store, Draw = Draw });
        QanApp.Begin(static () => new OwnSdk());
        if (options.IsFine)
            SaveManager.QualitySettingLevelType = QualityLevelType.High;
        before?.Invoke();
        Scenes.Load(0);
        Preparation.Begin();
    }

    /// <summary>Some close by themselves.</summary>
    private bool Leave(Stop stop) =>
        Follow([.. stop.Back.Select(press => (Press)(() => stop.IsThere() ? press() : Vector2.Zero))]) && WaitFor(() => !stop.IsThere());

    private bool Follow(Press[] presses)
    {
        foreach (var press in presses)
        {
            Vector2? point;
            do
            {
                if (!WaitFor(() => press() is not null))
                    return false;
                Rest(Aims);
                point = press();
            }
            while (point is null); // in a battle keys come and go
            finger.Tap(point.Value);
            Rest(DoubleClick);
            finger.Tap(point.Value);
        }
        return true;
    }

    /// <summary>Nobody knows what lies open now: the next way begins in the menu.</summary>
    private string GiveUp(Stop stop, string fault)
    {
        TakePicture($"{stop.Name}-fault");
        Scenes.Load(ScenesNames.MENU_SCENE_NAME);
        Rest(Aims);
        WaitFor(IsInMenu);
        return fault;
    }

    private static bool IsInMenu() => Eyes.FindKey("Play", "Great!") is not null; // under news

    /// <summary>Not by the game's clock, which stands while a field report is shown.</summary>
    private void Rest(double seconds)
    {
        unseenFrames = Resting;
        for (var passed = 0.0; passed < seconds && !screen.IsClosed; passed += Clock.PhysicsStep)
            screen.Step(Clock.PhysicsStep);
        unseenFrames = 1;
    }

    private bool EndBattle(Stop stop)
    {
        var player = stop.IsFoughtFor ? new ModestPlayer(1) : null;
        unseenFrames = Battling;
        for (var end = Clock.RealSeconds + Battle; !stop.IsThere(); screen.Step(Clock.PhysicsStep))
        {
            if (Clock.RealSeconds > end || screen.IsClosed)
                break;
            player?.Step();
        }
        unseenFrames = 1;
        return stop.IsThere();
    }

    private void Draw()
    {
        if (frames++ % unseenFrames == 0)
            screen.Draw();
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
