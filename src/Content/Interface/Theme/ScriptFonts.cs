namespace Content;

/// <summary>For scripts that the main font lacks. Chinese, Japanese and Korean come from the player's machine: their fonts are larger than the game.</summary>
public static class ScriptFonts
{
    public static readonly Font Arabic = Embedded("Arabic"), Devanagari = Embedded("Devanagari");

    private static Font Embedded(string script) =>
        new($"Fonts/{script}", () => typeof(ScriptFonts).Assembly.GetManifestResourceStream($"NotoSans{script}-ExtraBold.ttf")!);
}
