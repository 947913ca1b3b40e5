namespace Desktop;

/// <summary>What stands behind the program's name on the command line.</summary>
internal sealed record LaunchOptions
{
    public const string Help = """
        --store FOLDER   saves the game there, and not in the player's own data folder
        --developer      opens windows in which everything can be changed, with F1 and F2
        """;

    /// <summary>Where the player's game is saved.</summary>
    public string Store { get => field ??= DataFolder; init; }

    /// <summary>The game opens its developers' windows.</summary>
    public bool IsForDevelopers { get; init; }

    /// <summary>The player's own folder for this game, whether it exists yet or not, and wherever the game was started from.</summary>
    public static string DataFolder
    {
        get
        {
            var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
            return Path.IsPathFullyQualified(data)
                ? Path.Combine(data, "Tin Brigade")
                : throw new StartException("This system names no folder for the player's data. Say with --store FOLDER where to save the game.");
        }
    }

    public static LaunchOptions Read(ReadOnlySpan<string> words) => words switch
    {
        [] => new LaunchOptions(),
        ["--store", { Length: > 0 } folder, .. var others] => Read(others) with { Store = Path.GetFullPath(folder) },
        ["--developer", .. var others] => Read(others) with { IsForDevelopers = true },
        _ => throw new StartException($"\"{string.Join(' ', words)}\" was not understood. There are two options:\n{Help}"),
    };
}
