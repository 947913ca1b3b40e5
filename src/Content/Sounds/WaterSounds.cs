namespace Content;

/// <summary>Lakes, and the ice on them.</summary>
public static class WaterSounds
{
    /// <summary>Somebody falls in: a slap, a gulp, and what rains down again.</summary>
    public static readonly SoundEffect Splash = new("Water/Splash")
    {
        Loudness = -20, Drive = 2, Takes = 5, Vary = 2, IsStereo = true, Manners = new(SoundGroup.World, 3, 0.12),
        Layers = { Blows.Crack(380, 0.5, 0.05, 2), Wash(680, 3700, 1.4, -2), Bubbles(110, 0.82, -2, 0.2) },
    };

    /// <summary>A step too many: it sings, but holds.</summary>
    public static readonly SoundEffect IceCracks = new("Water/IceCracks")
    {
        Loudness = -22, Drive = 2, Takes = 6, Vary = 3, Manners = new(SoundGroup.World, 3, 0.1),
        Layers =
        {
            Blows.Crack(1700, 1.5, 0.07, 5),
            Blows.Crack(4200, 0.6, 0.03, 4),
            Blows.Bits(14, 0.3, 1400, 5200, 5, 0.05, 0, 0.02),
            Blows.Thud(140, 0.08, -4),
        },
    };

    /// <summary>Water that is thrown up and falls back.</summary>
    internal static Hiss Wash(double from, double to, double seconds, double level = 0) => new()
    {
        Kind = HissKind.Pink, BandPass = new(from, to, seconds * 0.4), Ring = 0.5, Attack = 0.012,
        Decay = seconds, Unrest = new(45, 0.8), Wide = 0.4, Level = level,
    };

    /// <summary>Air that rises: the smaller, the higher and shorter, and each ends higher than it began.</summary>
    internal static Scatter Bubbles(int count, double over, double level, double at) => new()
    {
        Count = count, Over = over, At = at, Level = level, Wide = 0.6,
        Of = size => new Tone { Pitch = new(250 + 550 * size, 410 + 900 * size, 0.04), Attack = 0.002, Decay = 0.034 * (1.4 - size) },
    };

    /// <summary>The same without an end, for a loop.</summary>
    internal static Scatter Ripples(int count, double over, double level) => new()
    {
        Count = count, Over = over, Level = level, Fade = 0,
        Of = size => new Tone { Pitch = new(400 + 1500 * size, 600 + 2600 * size, 0.05), Attack = 0.003, Decay = 0.06 },
    };
}
