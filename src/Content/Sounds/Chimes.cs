namespace Content;

/// <summary>Small bright things that several sounds share.</summary>
internal static class Chimes
{
    /// <summary>Notes of one chord, F major, high up.</summary>
    private static readonly int[] glints = [89, 93, 96, 101, 105];

    /// <summary>Dust of light.</summary>
    public static Scatter Sparkle(double at, int count) => new()
    {
        At = at, Count = count, Over = 0.05 * count, Level = -15, Wide = 0.9,
        Of = high => new Bell { Pitch = Notes.Hertz(glints[(int)(high * 4.99)]), Decay = 0.3 },
    };

    public static Scatter Coins(double at, int count, double over, double level) => new()
    {
        At = at, Count = count, Over = over, Level = level, Wide = 0.8,
        Of = size => new Bell { Of = Overtones.Coin, Pitch = 1397 * Math.Pow(2, Math.Floor(size * 5) / 5), Decay = 0.25 },
    };
}
