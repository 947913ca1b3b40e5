namespace Content;

/// <summary>For scripts that the main font lacks. Chinese, Japanese and Korean come from the player's machine: their fonts are larger than the game.</summary>
public static class ScriptFonts
{
    public static readonly Font
        Arabic = Embedded("Arabic"),
        Devanagari = Embedded("Devanagari"),
        Japanese = Font.OfMachine("Fonts/Japanese", "ja", 'あ'),
        Korean = Font.OfMachine("Fonts/Korean", "ko", '가'),
        Chinese = Font.OfMachine("Fonts/Chinese", "zh-Hans", '们'),
        TraditionalChinese = Font.OfMachine("Fonts/TraditionalChinese", "zh-Hant", '們');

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
                    new(QanLanguage.ChineseTraditional, TraditionalChinese.Name),
                ],
            },
        },
    });

    private static Font Embedded(string script) =>
        new($"Fonts/{script}", () => typeof(ScriptFonts).Assembly.GetManifestResourceStream($"NotoSans{script}-ExtraBold.ttf")!);
}
