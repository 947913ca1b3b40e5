namespace Game;

/// <summary>The texts of the game in all its languages.</summary>
public sealed class LocalizationConfig : SettingsAssetSingleton<LocalizationConfig>
{
    /// <summary>The columns that a table may have.</summary>
    private static readonly (string Header, QanLanguage Language)[] columns =
    [
        ("text_en", QanLanguage.English), ("text_ru", QanLanguage.Russian), ("text_de", QanLanguage.German), ("text_fr", QanLanguage.French),
        ("text_es", QanLanguage.Spanish), ("text_it", QanLanguage.Italian), ("text_pt", QanLanguage.Portuguese), ("text_ja", QanLanguage.Japanese),
        ("text_zh", QanLanguage.ChineseSimplified), ("text_ko", QanLanguage.Korean), ("text_hi", QanLanguage.Hindi), ("text_ar", QanLanguage.Arabic),
        ("text_uk", QanLanguage.Ukrainian),
    ];

    /// <summary>Texts by key and language.</summary>
    public Dictionary<string, Dictionary<QanLanguage, string>> editorLanguages = [];
    public Dictionary<string, QanLanguage> languageKeys = KnownColumns();

    /// <summary>The languages of the table, in its order.</summary>
    public List<QanLanguage> languagesList = [];

    /// <summary>Reads a file of tab-separated columns.</summary>
    public void ImportLocalization(string path) => ImportLocalization(File.ReadAllLines(path));

    public void ImportLocalizationFromUrl(string downloadedText) => ImportLocalization(downloadedText.Split("\r\n"));

    /// <summary>The first line names the columns, each further one is a key and its texts. Columns that no language knows are passed over.</summary>
    public void ImportLocalization(IReadOnlyList<string> lines)
    {
        languageKeys = KnownColumns();
        editorLanguages.Clear();
        if (lines.Count < 3)
            return;
        var headers = lines[0].Split('\t');
        languagesList = headers.Where(languageKeys.ContainsKey).Select(header => languageKeys[header]).ToList();
        foreach (var line in lines.Skip(1))
        {
            if (line.Split('\t') is not [var key, _, ..] cells)
                continue;
            if (editorLanguages.ContainsKey(key))
                Log.Warn($"The table of texts has {key} twice. The later one holds.");
            var texts = editorLanguages[key] = [];
            for (var column = 1; column < cells.Length && column < headers.Length; column++)
            {
                if (languageKeys.TryGetValue(headers[column], out var language))
                    texts[language] = cells[column];
            }
        }
    }

    /// <summary>The key itself when there is no text for it.</summary>
    public string GetLocalizedString(string key) => Find(key, QanApp.ApplicationLanguage) ?? key;

    /// <summary>Null for a text that the table lacks or leaves empty.</summary>
    public string? Find(string key, QanLanguage language) =>
        editorLanguages.TryGetValue(key, out var texts) && texts.TryGetValue(language, out var text) && text.Length > 0 ? text : null;

    /// <summary>The language that two letters like "en" stand for.</summary>
    public QanLanguage? FindLanguage(string letters) => languageKeys.TryGetValue($"text_{letters}", out var language) ? language : null;

    /// <summary>The same two letters, if the game speaks this language.</summary>
    public string Known(string letters)
    {
        if (FindLanguage(letters) is not null)
            return letters;
        var known = languageKeys.Keys.Select(static column => column["text_".Length..]);
        throw new FormatException($"The game does not speak {letters}. It speaks {string.Join(", ", known)}.");
    }

    public bool IsComplete(QanLanguage language) => languagesList.Contains(language) && editorLanguages.Keys.All(key => Find(key, language) is not null);

    private static Dictionary<string, QanLanguage> KnownColumns() => columns.ToDictionary(column => column.Header, column => column.Language);
}
