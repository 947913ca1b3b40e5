/*
 * Takes a command line apart, does the one thing it asks for and ends with 0, or with 1 after the
 * help or a mistake of the user. Run strips the options from the end of the arguments and picks a
 * case by what is left. Commands for a single exhibit go through Open, which looks it up and hands
 * it to an action; those that begin with "all" take whatever matches, be it nothing.
 */
using System.Globalization;
using Gallery;

// Numbers are read and written with a dot on every system. Under German settings float.Parse would
// take 0.5 for 5.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
// Must come before the first look at Exhibits.All, which is filled from the assets just once.
AllContent.Register();
// Errors of the two kinds below, such as seconds that are no number, end in their bare message and
// a 1. Others pass through with their trace.
try
{
    return Run(args);
}
catch (Exception error) when (error is StartException or FormatException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

static int Run(string[] args)
{
    var (size, language) = (View.Column / 2, default(string));
    // Pairs come off the end only: NAME --picture a.png --language de --size 1920x1080 loses the
    // size, then the language, and three arguments stay for the cases. Of two equal options the
    // left one wins, as it is read last.
    while (args is [.. var others, "--size" or "--language", var value])
    {
        if (args[^2] == "--size")
            size = WindowSize.Read(value);
        else
            language = Texts.Table.Known(value);
        args = others;
    }
    switch (args)
    {
        case ["list"]:
            foreach (var exhibit in Exhibits.All)
                Console.WriteLine($"{exhibit.Kind,-8} {exhibit.Name}");
            return 0;
        case [var words]:
            return Open(words, exhibit => Show(exhibit with { Language = language }, size));
        case [var words, "--picture", var file]:
            return Open(words, exhibit => TakePicture(exhibit with { Language = language }, size, file));
        case [var words, "--picture", var file, var seconds]:
            // The given moment replaces BestMoment in a copy, so TakePicture need not tell the two
            // cases apart.
            return Open(words, exhibit => TakePicture(exhibit with { Language = language, BestMoment = float.Parse(seconds) }, size, file));
        case [var words, "--strip", var file]:
            return Open(words, exhibit => Sheets.Strip(exhibit, 1).Save(file));
        case [var words, "--strip", var file, var seconds]:
            return Open(words, exhibit => Sheets.Strip(exhibit, float.Parse(seconds)).Save(file));
        case [var words, "--recording", var file]:
            return Open(words, exhibit => Listening.Save(exhibit.Sound ?? throw new FormatException($"{exhibit.Name} is not a sound."), file));
        case ["all", var words, "--recording", var folder]:
            // OfType drops the nulls, and with them whatever has no sound.
            Listening.SaveAll(Exhibits.FindAll(words).Select(static exhibit => exhibit.Sound).OfType<Sound>(), folder);
            return 0;
        case ["all", var words, "--picture", var file]:
            Sheets.All(Exhibits.FindAll(words)).Save(file);
            return 0;
        case ["icon", var file]:
            AppIcon.Write(file);
            return 0;
        default:
            Console.WriteLine("""
                list                            names everything that can be shown
                NAME                            shows it alone: drag to turn it, the wheel comes closer
                NAME --picture FILE [SECONDS]   writes a picture of it, at its best or at a given moment
                NAME --strip FILE [SECONDS]     writes a picture of its first second, or of more, moment by moment
                all WORDS --picture FILE        writes a sheet: of all "models", "effects", "widgets" ..., or of all whose names begin so
                NAME --recording FILE.wav       writes a sound to a file
                all WORDS --recording FOLDER    writes all "sounds", or all whose names begin so, each to a file of its own
                icon FILE                       draws the program's icon anew, which lies beside the code of its window
                ... --size 1920x1080            behind the first three: in a window of this size
                ... --language de               behind them, too: for a player who reads this language
                """);
            return 1;
    }
}

// Runs the action only if the words lead to exactly one exhibit.
static int Open(string words, Action<Exhibit> open)
{
    var found = Exhibits.Find(words);
    if (found is [var exhibit])
    {
        open(exhibit);
        return 0;
    }
    // The kind is named as well, because Find accepts it before the name and so tells namesakes
    // apart.
    Console.Error.WriteLine(found.Length == 0
        ? $"There is no {words} here. Ask for the list."
        : $"{words} can be {string.Join(" or ", found.Select(other => $"\"{other.Kind} {other.Name}\""))}.");
    return 1;
}

static void Show(Exhibit exhibit, Vector2 size)
{
    using var game = new WindowedGame(exhibit.Name, size);
    var options = new AppOptions { Draw = game.Draw, IsHeard = true };
    exhibit.Start(options);
    // Starts from the beginning in the same window, since the options still hold its Draw.
    LiveEditing.Changed = () => exhibit.Start(options);
    game.Run();
}

static void TakePicture(Exhibit exhibit, Vector2 size, string file)
{
    using var studio = new Studio(size);
    studio.Face(exhibit);
    studio.Wait(exhibit.BestMoment);
    studio.Shoot().Save(file);
}
