namespace Content;

/// <summary>Every text of the game: Texts.tsv, a line for each key and a column for each language.</summary>
public static class Texts
{
    public static readonly LocalizationConfig Table = Read();

    private static LocalizationConfig Read()
    {
        using var lines = new StreamReader(typeof(Texts).Assembly.GetManifestResourceStream("Texts.tsv")!);
        var table = new LocalizationConfig();
        table.ImportLocalization(lines.ReadToEnd().Split('\n'));
        return table;
    }
}
