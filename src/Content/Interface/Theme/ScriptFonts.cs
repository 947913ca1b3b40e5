namespace Content;

/// <summary>
/// For scripts that the main font lacks. Those of Chinese, Japanese and Korean hold the common signs only: whole, they were larger than the game.
/// </summary>
public static class ScriptFonts
{
    public static readonly Font
        Arabic = Embedded("Arabic", "NotoSansArabic-ExtraBold.ttf"),
        Devanagari = Embedded("Devanagari", "NotoSansDevanagari-ExtraBold.ttf"),
        Japanese = Embedded("Japanese", "NotoSansJP-Bold.otf"),
        Korean = Embedded("Korean", "NotoSansKR-Bold.otf"),
        Chinese = Embedded("Chinese", "NotoSansSC-Bold.otf");

    /// <summary>Chinese and Japanese share many signs and write them differently, so the player's language comes first.</summary>
    public static readonly Template<FontManager> Manager = new("Managers/Fonts", static () => new Node
    {
        Components =
        {
            new FontManager
            {
                overridenFontsInfo =
                [
                    new(QanLanguage.Arabic, Arabic.Name),
                    new(QanLanguage.Hindi, Devanagari.Name),
                    new(QanLanguage.Japanese, Japanese.Name),
                    new(QanLanguage.Korean, Korean.Name),
                    new(QanLanguage.Chinese, Chinese.Name),
                    new(QanLanguage.ChineseSimplified, Chinese.Name),
                ],
            },
        },
    });

    private static Font Embedded(string script, string file) =>
        new($"Fonts/{script}", () => typeof(ScriptFonts).Assembly.GetManifestResourceStream(file)!);
}
