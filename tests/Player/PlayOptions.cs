namespace Player;

/// <summary>What stands behind the program's name on the command line.</summary>
internal sealed record PlayOptions
{
    public const string Campaign = "campaign", Squad = "squad", Tour = "tour", Range = "range", Newcomer = "newcomer", Career = "career", Film = "film",
        Hearing = "hearing", Worth = "worth", Lulls = "lulls";

    private const string Usage = """
        campaign [--levels N] [--seed N | --seeds N] [--store DIR] [--window] [--size 1920x1080] [--pictures DIR] [--kill-at SECONDS]
            plays the first levels, and tells how it went
        squad --level N --store DIR
            stores a level with the squad that suits it, for a game that is started with this --store
        tour [--pictures DIR] [--from SCREEN] [--language de | --strange] [--size 1920x1080] [--fine]
            visits every screen with the double clicks of one finger in a window, or all from this part of the menu on, drags the window from one
            shape to the other and back at each, and tells what is wrong there; with the best pictures, also where they take long;
            in English with strange vowels, it finds whatever is written in plain ones, and so was never translated
        range
            measures the damage a second of each soldier and tower, and marks whose numbers promise something else
        newcomer [--seed N | --seeds N] [--kill-at SECONDS] [--window] [--size 1920x1080] [--pictures DIR]
            plays from an empty store to the second level, knowing nothing but what the tutorials show
        career [--levels N] [--seed N | --seeds N] [--kind modest|careless|keen|idle] [--window [--level N]] [--size 1920x1080] [--pictures DIR]
            plays from an empty store, two visits a day, with nothing but what is earned, and tells how each level went;
            the window may open at a later level only
        film --level N --pictures DIR [--at SECONDS] [--every SECONDS] [--count N | --to-dance] [--seed N] [--size 1920x1080]
            plays a level, and takes so many of the best pictures in a row, from this moment after the landing on, or all until the squad has danced
        lulls --level N [--levels N] [--seed N] [--seeds N] [--size 1920x1080] [--opening]
            plays levels, so many from the first one on, and tells how soon the first enemy and the first shot came, and for how long no enemy
            was in view while a wave was running; or only as much of them as their openings
        hearing --level N --recording FILE.wav [--seed N]
            plays a level, and writes what it sounds like, from the landing to the fanfare
        worth [--level FIRST] [--levels LAST] [--seeds N] [--only KIND] [--cores N]
            plays levels with one kind of tower or soldier alone, and marks those that win too seldom or keep too little or too much of the base
        """;

    public string Task { get; init; } = Campaign;

    /// <summary>Of the squad to store; or the one from which on a career is seen in a window.</summary>
    public int Level { get; init; } = 1;

    /// <summary>So many from the first one on.</summary>
    public int Levels { get; init; } = 6;
    public int Seed { get; init; } = 1;

    /// <summary>Plays seeds 1 to this one; 0 for the one seed.</summary>
    public int Seeds { get; init; }

    /// <summary>Null for a game that nobody remembers.</summary>
    public string? Store { get; init; }
    public bool IsInWindow { get; init; }

    /// <summary>Of the window, in pixels; null for one that suits the display.</summary>
    public Vector2? Size { get; init; }
    public WindowPlace? Place => Size is { } size ? new WindowPlace((int)size.X, (int)size.Y) : null;
    public string? Pictures { get; init; }
    public string? Recording { get; init; }

    /// <summary>Of the player of a career.</summary>
    public Temper Temper { get; init; } = Temper.Modest;

    /// <summary>Game time of a film's first picture and between two of them, in seconds.</summary>
    public float At { get; init; } = 20;
    public float Every { get; init; } = 0.2f;
    public int Count { get; init; } = 20;
    public bool IsToDance { get; init; }

    /// <summary>Of a battle, no more is played than up to the first shot.</summary>
    public bool IsOpeningOnly { get; init; }

    /// <summary>The screen with which the tour begins.</summary>
    public string? From { get; init; }

    /// <summary>Two letters; null for the system's own.</summary>
    public string? Language { get; init; }

    /// <summary>In a language that nobody speaks, which shows what was never translated.</summary>
    public bool IsStrange { get; init; }
    public bool IsFine { get; init; }

    /// <summary>The kind of tower or soldier to measure; null for all.</summary>
    public string? Only { get; init; }

    /// <summary>So many processes at once.</summary>
    public int Cores { get; init; } = 3;

    /// <summary>Game time, in seconds.</summary>
    public float? KillAt { get; init; }

    public static PlayOptions Read(string[] words)
    {
        if (words is not [Campaign or Squad or Tour or Range or Newcomer or Career or Film or Hearing or Worth or Lulls, ..])
            throw new FormatException(Usage);
        var options = words[0] == Worth ? new PlayOptions { Task = Worth, Level = 7, Levels = 15, Seeds = 2 } : new PlayOptions { Task = words[0] };
        var i = 1;
        for (; i < words.Length; i++)
        {
            options = words[i] switch
            {
                "--level" => options with { Level = Number() },
                "--levels" => options with { Levels = Number() },
                "--seed" => options with { Seed = Number() },
                "--seeds" => options with { Seeds = Number() },
                "--kill-at" => options with { KillAt = Number() },
                "--count" => options with { Count = Number() },
                "--opening" => options with { IsOpeningOnly = true },
                "--to-dance" => options with { IsToDance = true },
                "--at" => options with { At = Seconds() },
                "--every" => options with { Every = Seconds() },
                "--store" => options with { Store = Path.GetFullPath(Next()) },
                "--pictures" => options with { Pictures = Path.GetFullPath(Next()) },
                "--recording" => options with { Recording = Path.GetFullPath(Next()) },
                "--kind" => options with { Temper = Temper.ByName.GetValueOrDefault(Next()) ?? throw new FormatException($"There is no {words[i]} player.") },
                "--only" => options with { Only = Next() },
                "--cores" => options with { Cores = Number() },
                "--from" => options with { From = Screen(Next()) },
                "--language" => options with { Language = Texts.Table.Known(Next()) },
                "--strange" => options with { IsStrange = true },
                "--fine" => options with { IsFine = true },
                "--window" => options with { IsInWindow = true },
                "--size" => options with { Size = WindowSize.Read(Next()) },
                _ => throw new FormatException($"\"{words[i]}\" was not understood.\n{Usage}"),
            };
        }
        if (options is { Task: Squad, Store: null })
            throw new FormatException(Usage);
        return options;

        string Next() => ++i < words.Length ? words[i] : throw new FormatException($"Something is missing behind {words[^1]}.");

        static string Screen(string name) => Array.Exists(Stops.All, stop => stop.Name == name)
            ? name
            : throw new FormatException($"There is no screen called {name}. There are {string.Join(", ", Stops.All.Select(static stop => stop.Name))}.");

        float Seconds() => float.TryParse(Next(), out var seconds) && seconds > 0 ? seconds : throw new FormatException($"\"{words[i]}\" is no time above 0.");

        int Number() => int.TryParse(Next(), out var number) && number > 0 ? number : throw new FormatException($"\"{words[i]}\" is no number above 0.");
    }
}
