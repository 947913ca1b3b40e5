namespace Content;

/// <summary>Traps and dangerous ground.</summary>
public static class TrapSounds
{
    /// <summary>Barbed wire tears at whoever walks through.</summary>
    public static readonly SoundEffect Wire = new("Traps/Wire")
    {
        Loudness = -28, Takes = 4, Vary = 2, Manners = new(SoundGroup.World, 3, 0.15),
        Layers =
        {
            new Pluck { Pitch = 210, Bright = 0.6, Decay = 0.3 },
            new Pluck { Pitch = 283, Bright = 0.6, At = 0.05, Decay = 0.25, Level = -3 },
            new Hiss { BandPass = new(3200, 1800, 0.1), Ring = 1.5, Decay = 0.09, Level = -8 },
        },
    };

    public static readonly SoundEffect Web = new("Traps/Web")
    {
        Loudness = -26, Drive = 3.5, Takes = 5, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(630, 1200, 0.14), Ring = 2, Attack = 0.01, Decay = 0.25, Level = -4 },
            Blows.Thud(208, 0.14, 4.5), Blows.Crack(660, 0.6, 0.08, 5),
            new Scatter
            {
                Count = 8, Over = 0.26, At = 0.08, Fade = 8, Level = 2,
                Of = size => new Hiss { BandPass = new(1080 * (1 + size), 2600 * (1 + size), 0.03), Ring = 5.8, Attack = 0.004, Decay = 0.08 },
            },
        },
    };

    /// <summary>A wire snaps, and something has been set off.</summary>
    public static readonly SoundEffect Tripwire = new("Traps/Tripwire")
    {
        Loudness = -23, Drive = 3, Takes = 4, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Pluck { Pitch = 418, Bright = 0.3, Decay = 0.12, Level = -6 }, Blows.Crack(2300, 0.5, 0.013, 6), Blows.Crack(850, 3.7, 0.05, 6, 0.14),
            new Hiss { BandPass = new(1100, 4100, 0.12), Ring = 1, Attack = 0.02, Decay = 0.24, Level = 6 },
        },
    };

    /// <summary>A mine is armed, or steps on a foot too near: a click and a beep.</summary>
    public static readonly SoundEffect MineArmed = new("Traps/MineArmed")
    {
        Loudness = -27, Takes = 2, Vary = 0.3, Manners = Habits.World,
        Layers =
        {
            new Bell { Of = Overtones.Steel, Pitch = 1050, Decay = 0.04 },
            new Tone { Form = Waveform.Square, Pitch = 1397, LowPass = 3200, At = 0.08, Attack = 0.003, Hold = 0.04, Decay = 0.04, Level = -4 },
        },
    };

    public static readonly SoundEffect Swamp = new("Traps/Swamp")
    {
        Loudness = -31, Takes = 4, Vary = 2, Manners = new(SoundGroup.World, 3, 0.2),
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(900, 400, 0.1), Ring = 3, Attack = 0.03, Decay = 0.12 },
            new Tone { Pitch = new(130, 300, 0.08), At = 0.1, Attack = 0.02, Decay = 0.07 },
        },
    };

    /// <summary>The ice gives way.</summary>
    public static readonly SoundEffect IceBreaks = new("Traps/IceBreaks")
    {
        Loudness = -20, Drive = 3, IsStereo = true, Takes = 3, Vary = 2, Manners = Habits.Blast,
        Layers =
        {
            Blows.Crack(1100, 1, 0.12, 6), Blows.Crack(3400, 0.5, 0.1, 6), Blows.Thud(80, 0.2, -2),
            Blows.Bits(34, 0.6, 1300, 6000, 4, 0.05, 3), Blows.Clang(10, 1300, 5000, 0.14, -8),
            new Hiss
            {
                Kind = HissKind.Pink, BandPass = new(700, 1800, 0.2), At = 0.18, Attack = 0.05, Decay = 0.7, Unrest = new(35, 0.8), Wide = 0.6,
                Level = 2,
            },
        },
    };

    /// <summary>A crack or crater opens.</summary>
    public static readonly SoundEffect GroundBreaks = new("Traps/GroundBreaks")
    {
        Loudness = -18, Drive = 6, IsStereo = true, Takes = 2, Manners = Habits.Blast,
        Layers =
        {
            BlastSounds.Fire(1800, 240, 1, 14), BlastSounds.Rumble(260, 1.8, 2), BlastSounds.Blow(110, 40, 0.7), BlastSounds.Debris(40, 1.2, 0, 0.03),
            Blows.Bits(20, 0.8, 500, 2200, 2, 0.05, -4),
        },
    };
}
