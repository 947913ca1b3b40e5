namespace Content;

/// <summary>The instruments that play the music and the chimes.</summary>
public static class Band
{
    public static SoundEffect Marimba(double pitch, double seconds) => new(nameof(Marimba))
    {
        Loudness = -20,
        Layers =
        {
            new Bell { Of = Overtones.Marimba, Pitch = pitch, Decay = 1.4 * Math.Pow(260 / pitch, 0.5) },
            new Hiss { Kind = HissKind.Pink, BandPass = 900, Ring = 1.5, Decay = 0.05, Level = -4 },
        },
    };

    public static SoundEffect MusicBox(double pitch, double seconds) => new(nameof(MusicBox))
    {
        Loudness = -20,
        Layers =
        {
            new Bell { Of = Overtones.MusicBox, Pitch = pitch, Decay = 1.8 },
            new Bell { Of = Overtones.Wood, Pitch = 900, Decay = 0.02, Level = -24 },
        },
    };

    public static SoundEffect Guitar(double pitch, double seconds) => new(nameof(Guitar))
    {
        Loudness = -20,
        Layers = { new Pluck { Pitch = pitch, Bright = 0.3, Decay = Math.Min(2.2, seconds + 1), LowPass = 3800 } },
    };

    public static SoundEffect Whistle(double pitch, double seconds) => new(nameof(Whistle))
    {
        Loudness = -20,
        Layers =
        {
            new Tone { Pitch = new(pitch * 0.985, pitch, 0.07), Vibrato = new(5.1, 0.16, 0.28), Attack = 0.045, Hold = seconds * 0.85, Decay = 0.28 },
            new Tone { Pitch = pitch * 2, Vibrato = new(5.1, 0.16, 0.28), Attack = 0.03, Hold = seconds * 0.7, Decay = 0.2, Level = -19 },
            new Tone { Pitch = pitch * 3, Attack = 0.03, Hold = seconds * 0.6, Decay = 0.2, Level = -25 },
            new Hiss { BandPass = pitch * 2, Ring = 4, Attack = 0.02, Hold = seconds * 0.5, Decay = 0.2, Level = -17 },
        },
    };

    public static SoundEffect Horn(double pitch, double seconds) => new(nameof(Horn))
    {
        Loudness = -20, Drive = 3,
        Layers =
        {
            new Tone
            {
                Form = Waveform.Saw, Pitch = new(pitch * 0.97, pitch, 0.06), Singers = 3, Apart = 0.12, Vibrato = new(4.8, 0.12, 0.4),
                LowPass = new(pitch * 2, 1700 + pitch * 4, 0.16), Attack = 0.035, Hold = seconds * 0.85, Decay = 0.3,
            },
            new Hiss { BandPass = 1500, Ring = 1.5, Attack = 0.01, Decay = 0.07, Level = -18 },
        },
    };

    public static SoundEffect Strings(double pitch, double seconds) => new(nameof(Strings))
    {
        Loudness = -20, IsStereo = true,
        Layers =
        {
            new Tone
            {
                Form = Waveform.Saw, Pitch = pitch, Singers = 3, Apart = 0.22, Wide = 0.75, LowPass = Math.Min(2600, 500 + pitch * 2),
                Attack = 0.35, Hold = Math.Max(0, seconds - 0.3), Decay = 0.9,
            },
        },
    };

    public static SoundEffect ShortStrings(double pitch, double seconds) => new(nameof(ShortStrings))
    {
        Loudness = -20, IsStereo = true,
        Layers =
        {
            new Tone
            {
                Form = Waveform.Saw, Pitch = pitch, Singers = 3, Apart = 0.2, Wide = 0.5, LowPass = new(pitch * 9, pitch * 3, 0.15), Attack = 0.012,
                Hold = 0.04, Decay = 0.24,
            },
            new Hiss { BandPass = 2600, Decay = 0.02, Level = -22 },
        },
    };

    public static SoundEffect Choir(double pitch, double seconds) => new(nameof(Choir))
    {
        Loudness = -20, IsStereo = true,
        Layers = { new Choir { Pitch = pitch, Wide = 0.6, Attack = 0.16, Hold = seconds, Decay = 0.9 } },
    };

    public static SoundEffect SoftBass(double pitch, double seconds) => new(nameof(SoftBass))
    {
        Loudness = -20,
        Layers =
        {
            new Tone { Form = Waveform.Triangle, Pitch = pitch, LowPass = new(900, 350, 0.2), Attack = 0.006, Hold = seconds * 0.5, Decay = 0.5 },
            new Tone { Pitch = pitch * 2, Attack = 0.004, Decay = 0.35, Level = -12 },
        },
    };

    public static SoundEffect DriveBass(double pitch, double seconds) => new(nameof(DriveBass))
    {
        Loudness = -20, Drive = 5,
        Layers =
        {
            new Tone
            {
                Form = Waveform.Saw, Pitch = pitch, Singers = 2, Apart = 0.1, LowPass = new(1400, 380, 0.14), Ring = 1.2, Attack = 0.003,
                Hold = seconds * 0.4, Decay = 0.16,
            },
            new Tone { Pitch = pitch, Attack = 0.003, Hold = seconds * 0.4, Decay = 0.18, Level = -2 },
        },
    };
}
