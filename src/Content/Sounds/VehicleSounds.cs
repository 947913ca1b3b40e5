namespace Content;

/// <summary>What a vehicle lets hear besides its engine.</summary>
public static class VehicleSounds
{
    /// <summary>Out of the sky onto its springs.</summary>
    public static readonly SoundEffect Lands = new("Vehicles/Lands")
    {
        Loudness = -26, Drive = 3, Takes = 2, Vary = 1, Manners = Habits.World,
        Layers =
        {
            new Tone { Pitch = new(120, 46, 0.12), Decay = 0.3, Drive = 5 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(900, 300, 0.15), Ring = 0.8, Decay = 0.22, Level = 3 },
            new Bell { Of = Overtones.Steel, Pitch = 260, Decay = 0.16, Level = -6 },
            new Repeat
            {
                Count = 3, Every = 0.14, At = 0.1,
                Of = swing => new Tone { Form = Waveform.Triangle, Pitch = new(310 - 25 * swing, 240 - 25 * swing, 0.1), Attack = 0.01, Decay = 0.12, Level = -12 - 4 * swing },
            },
        },
    };

    /// <summary>A door falls shut, the starter turns, and the engine catches.</summary>
    public static readonly SoundEffect Starts = new("Vehicles/Starts")
    {
        Loudness = -22, Drive = 3, Takes = 2, Vary = 1, Manners = Habits.World,
        Layers =
        {
            new Tone { Pitch = new(170, 80, 0.04), Decay = 0.1, Level = -1 },
            new Hiss { Kind = HissKind.Pink, LowPass = 1800, Decay = 0.06, Level = 2 },
            new Repeat
            {
                Count = 5, Every = 0.075, At = 0.14, Loose = 0.006,
                Of = _ => new Tone { Form = Waveform.Saw, Pitch = new(88, 74, 0.06), LowPass = 1100, Attack = 0.01, Decay = 0.09, Level = -5 },
            },
            new Tone { Form = Waveform.Saw, Pitch = new(52, 128, 0.22), At = 0.52, LowPass = 1000, Ring = 1.4, Attack = 0.03, Hold = 0.1, Decay = 0.35, Drive = 6 },
            new Hiss { Kind = HissKind.Pink, BandPass = 800, At = 0.52, Attack = 0.02, Decay = 0.4, Tremble = new(28, 0.6) },
        },
    };

    /// <summary>The last drops: it coughs, and gives up with a sigh.</summary>
    public static readonly SoundEffect RunsDry = new("Vehicles/RunsDry")
    {
        Loudness = -22, Drive = 3, Takes = 2, Vary = 1, Manners = Habits.World,
        Layers =
        {
            new Repeat
            {
                Count = 4, Every = 0.17, Loose = 0.03,
                Of = cough => new Tone { Form = Waveform.Saw, Pitch = new(104 - 12 * cough, 50, 0.1), LowPass = 900, Attack = 0.006, Decay = 0.13, Drive = 5, Level = -2 * cough },
            },
            new Hiss { Kind = HissKind.Pink, BandPass = new(1500, 350, 0.5), At = 0.62, Attack = 0.06, Decay = 0.5, Level = 1 },
        },
    };

    /// <summary>A tin soldier meets a bumper: a clang, a thud and a spring.</summary>
    public static readonly SoundEffect Bump = new("Vehicles/Bump")
    {
        Loudness = -24, Drive = 2, Takes = 4, Vary = 2, Manners = new(SoundGroup.Actions, 3, 0.11),
        Layers =
        {
            new Bell { Of = Overtones.Steel, Pitch = 390, Decay = 0.2 },
            new Tone { Pitch = new(190, 64, 0.07), Decay = 0.16, Drive = 5, Level = 2 },
            new Tone { Form = Waveform.Triangle, Pitch = new(260, 640, 0.2), Vibrato = new(17, 1.2), At = 0.03, Attack = 0.01, Decay = 0.26, Level = -8 },
        },
    };
}
