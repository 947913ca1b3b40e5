namespace Content;

/// <summary>What is struck or breaks: a sharp edge, a body that answers for a moment, and partials that don't fit each other.</summary>
internal static class Blows
{
    /// <summary>Noise through a body that gives a little: the higher its ring, the harder it is.</summary>
    public static Hiss Crack(double pitch, double ring, double seconds, double level = 0, double at = 0) => new()
    {
        BandPass = new(pitch * 1.3, pitch, seconds * 0.3), Ring = ring, At = at, Attack = 0.0003, Decay = seconds, Level = level,
    };

    /// <summary>Something soft and heavy. Noise, too: a clean low tone would be a drum.</summary>
    public static Hiss Thud(double pitch, double seconds, double level = 0, double at = 0) => new()
    {
        Kind = HissKind.Pink, BandPass = new(pitch * 2.4, pitch, seconds * 0.3), Ring = 1.2, At = at, Decay = seconds, Drive = 12, Level = level,
    };

    /// <summary>Splinters and shards, none like the last.</summary>
    public static Scatter Bits(int count, double over, double low, double high, double ring, double seconds, double level, double at = 0.01) => new()
    {
        Count = count, Over = over, At = at, Level = level, Wide = 0.4,
        Of = size => Crack(low * Math.Pow(high / low, size), ring, seconds * (1.3 - 0.6 * size)),
    };

    /// <summary>Iron plates and walls: each blow finds other tones in them, and none is clean.</summary>
    public static Scatter Clank(int tones, double low, double high, double seconds, double level = 0, double at = 0) => new()
    {
        Count = tones, Over = 0.004, Fade = 0, At = at, Level = level,
        Of = size => new Hiss { BandPass = low * Math.Pow(high / low, size), Ring = 30, Decay = seconds * (1.3 - 0.8 * size) },
    };

    /// <summary>Hard steel and glass, which ring out.</summary>
    public static Scatter Clang(int tones, double low, double high, double seconds, double level = 0, double at = 0) => new()
    {
        Count = tones, Over = 0.004, Fade = 0, At = at, Level = level,
        Of = size => new Bell { Of = Overtones.One, Pitch = low * Math.Pow(high / low, size), Decay = seconds * (1.3 - 0.8 * size) },
    };

    /// <summary>Cloth, grass, gravel: the same without any edge.</summary>
    public static Hiss Rustle(double pitch, double seconds, double level = 0, double at = 0) => new()
    {
        Kind = HissKind.Pink, BandPass = pitch, Ring = 0.5, At = at, Attack = seconds * 0.15, Decay = seconds, Unrest = new(60, 1), Level = level,
    };
}
