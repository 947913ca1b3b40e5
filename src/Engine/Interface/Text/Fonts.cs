using SkiaSharp;

namespace Engine;

/// <summary>One family for all texts, and where the letters come from that it lacks.</summary>
public static class Fonts
{
    public static readonly Font Heavy = Own("Heavy"), Narrow = Own("Narrow"), Body = Own("Body");

    private static readonly Dictionary<int, Font?> found = [];

    static Fonts() => App.AtReset(Fallbacks.Clear);

    /// <summary>Asked in this order; after them all other fonts of the content, then those of the player's machine.</summary>
    public static FontList Fallbacks { get; } = [];

    /// <summary>Counts changes: texts laid out before the last one are out of date.</summary>
    internal static int Version { get; private set; }

    internal static void Refresh()
    {
        Version++;
        Shaper.Forget();
    }

    /// <summary>The wanted font if it has the letter, else the first that has.</summary>
    internal static Font For(int letter, Font wanted)
    {
        if (wanted.Has(letter))
            return wanted;
        foreach (var font in Fallbacks)
        {
            if (font.Has(letter))
                return font;
        }
        if (!found.TryGetValue(letter, out var other))
            found[letter] = other = Search(letter);
        return other ?? wanted;
    }

    private static Font? Search(int letter)
    {
        var known = Assets.All<Font>().Concat(found.Values.OfType<Font>());
        if (known.FirstOrDefault(font => font.Has(letter)) is { } own)
            return own;
        var system = SKFontManager.Default;
        if (system.MatchCharacter(null, SKFontStyle.Bold, null, letter) is { } match)
            return new Font(match);
        return system.FontFamilies.Select(family => new Font(system.MatchFamily(family, SKFontStyle.Bold))).FirstOrDefault(font => font.Has(letter));
    }

    private static Font Own(string name) => new(name, () => typeof(Fonts).Assembly.GetManifestResourceStream(name + ".ttf")!);
}
