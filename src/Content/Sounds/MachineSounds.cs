namespace Content;

/// <summary>Things that run on. Give them to a <see cref="Speaker"/> that loops, and raise its pitch a little with their speed.</summary>
public static class MachineSounds
{
    public static readonly SoundEffect Helicopter = new("Machines/Helicopter")
    {
        Loudness = -22, Drive = 2, Loop = 1, Manners = Habits.Machine,
        Layers =
        {
            new Repeat
            {
                Count = 12, Every = 1.0 / 12,
                Of = blade => new Tone { Pitch = new(150, 82, 0.04), Attack = 0.008, Decay = 0.085, Level = blade % 2 == 0 ? -7 : -9 },
            },
            new Repeat
            {
                Count = 12, Every = 1.0 / 12,
                Of = _ => new Hiss { Kind = HissKind.Pink, LowPass = new(3000, 800, 0.06), HighPass = 130, Attack = 0.01, Decay = 0.085, Level = 3 },
            },
            new Hiss { Kind = HissKind.Pink, BandPass = 1300, Ring = 0.6, Tremble = new(12, 0.6), Sustained = true, Level = -6 },
            new Tone { Form = Waveform.Triangle, Pitch = 620, Vibrato = new(3, 0.08), Sustained = true, Level = -27 },
            new Tone { Form = Waveform.Saw, Pitch = 96, LowPass = 420, Sustained = true, Level = -13 },
        },
    };

    /// <summary>Cars and snowmobiles.</summary>
    public static readonly SoundEffect Car = new("Machines/Car")
    {
        Loudness = -28, Drive = 4, Loop = 1, Manners = Habits.Machine,
        Layers =
        {
            Strokes(28, 210, 84),
            new Tone { Form = Waveform.Saw, Pitch = 56, LowPass = 380, Ring = 1.5, Sustained = true, Level = -7 },
            new Tone { Form = Waveform.Saw, Pitch = 112, LowPass = 1100, Tremble = new(14, 0.4), Sustained = true, Level = -9 },
            new Hiss { Kind = HissKind.Pink, BandPass = 800, Ring = 0.5, Tremble = new(28, 0.6), Sustained = true, Level = -5 },
        },
    };

    public static readonly SoundEffect Motorcycle = new("Machines/Motorcycle")
    {
        Loudness = -27, Drive = 5, Loop = 0.5, Manners = Habits.Machine,
        Layers =
        {
            Strokes(22, 330, 130, 0.5),
            new Tone { Form = Waveform.Saw, Pitch = 88, LowPass = 900, Ring = 1.6, Tremble = new(22, 0.5), Sustained = true, Level = -6 },
            new Hiss { BandPass = 1700, Tremble = new(44, 0.7), Sustained = true, Level = -9 },
        },
    };

    /// <summary>A tank: slow pistons, and its tracks on the ground.</summary>
    public static readonly SoundEffect Tank = new("Machines/Tank")
    {
        Loudness = -26, Drive = 4, Loop = 1, Manners = Habits.Machine,
        Layers =
        {
            Strokes(18, 160, 62),
            new Tone { Form = Waveform.Saw, Pitch = 36, LowPass = 300, Ring = 1.5, Sustained = true, Level = -4 },
            new Repeat
            {
                Count = 8, Every = 0.125, Loose = 0.008, Level = -13,
                Of = link => new Bell { Of = Overtones.Steel, Pitch = 640 + 90 * (link % 3), Decay = 0.08 },
            },
            new Hiss { Kind = HissKind.Pink, BandPass = 600, Ring = 0.5, Tremble = new(8, 0.6), Sustained = true, Level = -3 },
        },
    };

    /// <summary>Bombers and landing planes.</summary>
    public static readonly SoundEffect Plane = new("Machines/Plane")
    {
        Loudness = -21, Drive = 3, Loop = 1, IsStereo = true, Manners = Habits.Machine,
        Layers =
        {
            new Tone { Form = Waveform.Saw, Pitch = 74, Singers = 2, Apart = 0.3, LowPass = 900, Tremble = new(24, 0.6), Sustained = true, Wide = 0.5 },
            new Tone { Form = Waveform.Saw, Pitch = 148, LowPass = 1400, Tremble = new(24, 0.5), Sustained = true, Level = -9 },
            new Hiss { Kind = HissKind.Pink, BandPass = 1100, Ring = 0.5, Tremble = new(24, 0.4), Sustained = true, Wide = 0.7, Level = -1 },
        },
    };

    public static readonly SoundEffect Boat = new("Machines/Boat")
    {
        Loudness = -26, Drive = 3, Loop = 1, Manners = Habits.Machine,
        Layers =
        {
            Strokes(11, 150, 70),
            new Hiss { Kind = HissKind.Pink, LowPass = 2600, HighPass = 300, Tremble = new(3, 0.5), Sustained = true, Level = -2 },
            new Scatter
            {
                Count = 8, Over = 0.9, Level = -12, Fade = 0,
                Of = size => new Tone { Pitch = new(300 + 300 * size, 700 + 400 * size, 0.05), Decay = 0.05 },
            },
        },
    };

    /// <summary>Little rotors that whine.</summary>
    public static readonly SoundEffect Drone = new("Machines/Drone")
    {
        Loudness = -31, Loop = 1, Manners = Habits.Machine,
        Layers =
        {
            new Tone { Form = Waveform.Triangle, Pitch = 310, Vibrato = new(2, 0.2), Sustained = true },
            new Tone { Form = Waveform.Triangle, Pitch = 317, Vibrato = new(3, 0.15), Sustained = true },
            new Hiss { BandPass = 2100, Ring = 0.8, Tremble = new(40, 0.6), Sustained = true, Level = -6 },
        },
    };

    public static readonly SoundEffect Jetpack = new("Machines/Jetpack")
    {
        Loudness = -24, Drive = 2, Loop = 1, Manners = Habits.Machine,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, LowPass = 3200, HighPass = 220, Tremble = new(23, 0.4), Sustained = true },
            new Hiss { Kind = HissKind.Brown, LowPass = 300, HighPass = 60, Sustained = true, Level = -4 },
            new Tone { Form = Waveform.Triangle, Pitch = 940, Vibrato = new(5, 0.1), Sustained = true, Level = -24 },
        },
    };

    /// <summary>One foot of a walking machine.</summary>
    public static readonly SoundEffect IronStep = new("Machines/IronStep")
    {
        Loudness = -28, Takes = 5, Vary = 1, Manners = new(SoundGroup.World, 3, 0.08),
        Layers =
        {
            new Bell { Of = Overtones.Steel, Pitch = 410, Decay = 0.1 },
            new Tone { Pitch = new(170, 70, 0.05), Decay = 0.12, Drive = 4, Level = -2 },
            new Hiss { BandPass = 2600, Ring = 1.4, At = 0.05, Decay = 0.04, Level = -9 },
        },
    };

    private static Repeat Strokes(int count, double from, double to, double over = 1) => new()
    {
        Count = count, Every = over / count, Loose = 0.0015,
        Of = stroke => new Tone { Pitch = new(from, to, 0.02), Decay = 0.045, Level = -4 - 1.5 * (stroke % 4) },
    };
}
