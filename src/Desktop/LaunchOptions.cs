namespace Desktop;

/// <summary>What stands behind the program's name on the command line.</summary>
internal sealed record LaunchOptions
{
    /// <summary>Where the player's game is saved.</summary>
    public string Store { get; init; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Tin Brigade");

    public static LaunchOptions Read(string[] words) => words switch
    {
        [] => new LaunchOptions(),
        ["--store", var folder] => new LaunchOptions { Store = Path.GetFullPath(folder) },
        _ => throw new StartException(
            $"\"{string.Join(' ', words)}\" was not understood. The only option is --store FOLDER, for another place to save the game in."),
    };
}
