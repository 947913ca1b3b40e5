namespace Content;

/// <summary>Small bright things that several sounds share. One clean high note after the other would be a telephone.</summary>
internal static class Chimes
{
    /// <summary>Dust of light: a breeze in a wind chime.</summary>
    public static Scatter Sparkle(double at, int count) => new()
    {
        At = at, Count = count, Over = 0.06 * count, Level = -17, Wide = 0.9,
        Of = high => Blows.Clang(3, 2100 + 1500 * high, 7500, 0.3),
    };

    /// <summary>No coin rings like the next.</summary>
    public static Scatter Coins(double at, int count, double over, double level) => new()
    {
        At = at, Count = count, Over = over, Level = level, Wide = 0.8,
        Of = size => new Bundle { Layers = { Blows.Clang(3, 2300 + 1200 * size, 8000, 0.2), Blows.Crack(4500, 0.7, 0.012, -4) } },
    };

    /// <summary>A chord, drawn over the strings with a thumb.</summary>
    public static Phrase Strum(string notes, double at = 0, double level = 0, double step = 0.03) =>
        new() { By = Band.Guitar, Notes = $"{notes} - - - - - -", Step = step, At = at, Level = level };
}
