namespace Desktop;

/// <summary>What stands behind the program's name on the command line.</summary>
internal sealed record LaunchOptions
{
    /// <summary>Where the player's game is saved.</summary>
    public required string Store { get; init; }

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

    public static LaunchOptions Read(string[] words) => words switch
    {
        [] => new LaunchOptions { Store = DataFolder },
        ["--store", { Length: > 0 } folder] => new LaunchOptions { Store = Path.GetFullPath(folder) },
        _ => throw new StartException(
            $"\"{string.Join(' ', words)}\" was not understood. The only option is --store FOLDER, for another place to save the game in."),
    };
}
