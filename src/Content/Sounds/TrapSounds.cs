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
        Loudness = -26, Takes = 3, Vary = 1.5, Manners = Habits.World,
        Layers =
        {
            new Hiss { BandPass = new(500, 1700, 0.14), Ring = 4, Attack = 0.03, Decay = 0.15 },
            new Tone { Pitch = new(150, 330, 0.09), Attack = 0.02, Decay = 0.1, Level = -4 },
            new Tone { Pitch = new(260, 480, 0.06), At = 0.1, Attack = 0.01, Decay = 0.07, Level = -7 },
        },
    };

    /// <summary>A wire snaps, and something has been set off.</summary>
    public static readonly SoundEffect Tripwire = new("Traps/Tripwire")
    {
        Loudness = -23, Takes = 2, Manners = Habits.World,
        Layers =
        {
            new Pluck { Pitch = 660, Bright = 1, Decay = 0.22 },
            new Bell { Of = Overtones.Wood, Pitch = 880, Decay = 0.04 },
            new Bell { Of = Overtones.Steel, Pitch = 1480, At = 0.07, Decay = 0.06, Level = -5 },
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
        Loudness = -20, Drive = 2, Room = Room.Yard, IsStereo = true, Takes = 2, Manners = Habits.Blast,
        Layers =
        {
            new Hiss { HighPass = 1800, Decay = 0.04 },
            new Bell { Pitch = 410, Decay = 0.18 },
            new Tone { Pitch = new(1700, 380, 0.12), Decay = 0.16, Level = -6 },
            new Scatter { Count = 20, Over = 0.7, At = 0.03, Level = -6, Wide = 0.8, Of = size => new Bell { Pitch = 1300 + 3000 * size, Decay = 0.1 } },
            new Hiss { BandPass = new(900, 2600, 0.2), At = 0.15, Attack = 0.05, Decay = 0.5, Wide = 0.6, Level = 1 },
        },
    };

    /// <summary>A crack or crater opens.</summary>
    public static readonly SoundEffect GroundBreaks = new("Traps/GroundBreaks")
    {
        Loudness = -18, Drive = 4, Room = Room.Valley, IsStereo = true, Manners = Habits.Blast,
        Layers =
        {
            new Hiss { Kind = HissKind.Brown, LowPass = 400, HighPass = 45, Attack = 0.1, Hold = 0.3, Decay = 0.8, Tremble = new(17, 0.6), Level = 2 },
            new Tone { Pitch = new(140, 45, 0.4), Attack = 0.05, Decay = 0.8, Drive = 7, Level = -6 },
            BlastSounds.Debris(26, 1.1, -1, 0.05),
        },
    };
}
