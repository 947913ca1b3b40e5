namespace Content;

/// <summary>Things that fall to pieces, or fall over.</summary>
public static class BreakSounds
{
    public static readonly SoundEffect Wood = new("Breaks/Wood")
    {
        Loudness = -21, Drive = 2, Takes = 4, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { BandPass = new(2600, 900, 0.05), Ring = 1.4, Decay = 0.07, Level = 4 },
            new Bell { Of = Overtones.Wood, Pitch = 210, Decay = 0.16 },
            new Scatter
            {
                Count = 9, Over = 0.4, At = 0.04, Level = -5, Wide = 0.4,
                Of = size => new Bell { Of = Overtones.Wood, Pitch = 420 + 900 * size, Decay = 0.06 },
            },
        },
    };

    public static readonly SoundEffect Tin = new("Breaks/Tin")
    {
        Loudness = -22, Takes = 4, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Bell { Of = Overtones.Steel, Pitch = 310, Decay = 0.3 },
            new Hiss { BandPass = 1600, Ring = 1.2, Decay = 0.06, Level = 2 },
            new Scatter { Count = 6, Over = 0.45, At = 0.08, Level = -6, Wide = 0.4,
                Of = size => new Bell { Of = Overtones.Steel, Pitch = 700 + 900 * size, Decay = 0.12 } },
        },
    };

    public static readonly SoundEffect Clay = new("Breaks/Clay")
    {
        Loudness = -23, Takes = 4, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { BandPass = 3000, Ring = 1.3, Decay = 0.04, Level = 3 },
            new Scatter { Count = 12, Over = 0.3, Level = -2, Wide = 0.4,
                Of = size => new Bell { Of = Overtones.Wood, Pitch = 1300 + 1900 * size, Decay = 0.05 } },
        },
    };

    public static readonly SoundEffect Glass = new("Breaks/Glass")
    {
        Loudness = -22, Takes = 3, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { HighPass = 2400, Decay = 0.04 },
            new Bell { Pitch = 620, Decay = 0.12 },
            new Scatter { Count = 14, Over = 0.4, At = 0.02, Level = -4, Wide = 0.5, Of = size => new Bell { Pitch = 1700 + 2600 * size, Decay = 0.08 } },
        },
    };

    /// <summary>Snow, hay.</summary>
    public static readonly SoundEffect Soft = new("Breaks/Soft")
    {
        Loudness = -25, Takes = 4, Vary = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(900, 350, 0.12), Ring = 0.8, Attack = 0.01, Decay = 0.2, Level = 3 },
            new Tone { Pitch = new(170, 80, 0.06), Decay = 0.1, Level = -3 },
        },
    };
}
