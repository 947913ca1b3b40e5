namespace Content;

/// <summary>The drums; each ignores the pitch that it is asked for.</summary>
public static class Drums
{
    public static SoundEffect Heart(double pitch, double seconds) => new(nameof(Heart))
    {
        Loudness = -20,
        Layers = { new Tone { Pitch = new(110, 52, 0.06), Decay = 0.32 }, new Hiss { LowPass = 700, Decay = 0.02, Level = -12 } },
    };

    public static SoundEffect Kick(double pitch, double seconds) => new(nameof(Kick))
    {
        Loudness = -20, Drive = 4,
        Layers = { new Tone { Pitch = new(210, 49, 0.07), Decay = 0.34 }, new Hiss { LowPass = 3500, Decay = 0.012, Level = -9 } },
    };

    public static SoundEffect Snare(double pitch, double seconds) => new(nameof(Snare))
    {
        Loudness = -20,
        Layers =
        {
            new Bell { Of = Overtones.Skin, Pitch = 190, Decay = 0.14 },
            new Hiss { HighPass = 1400, LowPass = new(9000, 4500, 0.1), Decay = 0.2, Level = -3 },
        },
    };

    public static SoundEffect Brush(double pitch, double seconds) => new(nameof(Brush))
    {
        Loudness = -20,
        Layers = { new Hiss { BandPass = 3400, Attack = 0.012, Decay = 0.16 }, new Bell { Of = Overtones.Skin, Pitch = 230, Decay = 0.08, Level = -12 } },
    };

    public static SoundEffect Shaker(double pitch, double seconds) => new(nameof(Shaker))
    {
        Loudness = -20,
        Layers = { new Hiss { HighPass = 5200, LowPass = 11000, Attack = 0.018, Decay = 0.07 } },
    };

    public static SoundEffect Hat(double pitch, double seconds) => new(nameof(Hat))
    {
        Loudness = -20,
        Layers = { new Hiss { HighPass = 7000, Decay = 0.055 }, new Bell { Of = Overtones.Steel, Pitch = 3100, Decay = 0.04, Level = -14 } },
    };

    public static SoundEffect Tom(double pitch, double seconds) => new(nameof(Tom))
    {
        Loudness = -20, Drive = 3,
        Layers =
        {
            new Tone { Pitch = new(150, 78, 0.09), Decay = 0.55 },
            new Bell { Of = Overtones.Skin, Pitch = 95, Decay = 0.3, Level = -7 },
            new Hiss { LowPass = 2200, Decay = 0.02, Level = -12 },
        },
    };

    public static SoundEffect Cymbal(double pitch, double seconds) => new(nameof(Cymbal))
    {
        Loudness = -20, IsStereo = true,
        Layers =
        {
            new Hiss { HighPass = 4200, LowPass = new(13000, 6000, 0.9), Wide = 0.8, Attack = 0.004, Decay = 1.7 },
            new Bell { Of = Overtones.Steel, Pitch = 1270, Bright = 1, Decay = 1, Level = -17 },
        },
    };
}
