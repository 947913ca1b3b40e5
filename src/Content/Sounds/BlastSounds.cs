namespace Content;

/// <summary>Explosions: crack, punch, a fire that closes like a door, and what falls down again.</summary>
public static class BlastSounds
{
    /// <summary>Grenades, rockets, mines, cars.</summary>
    public static readonly SoundEffect Small = new("Blasts/Small")
    {
        Loudness = -17, Drive = 5, Room = Room.Yard, Takes = 4, Manners = Habits.Blast,
        Layers =
        {
            new Hiss { HighPass = 1500, Decay = 0.03, Level = 2 },
            new Hiss { BandPass = new(1500, 420, 0.2), Ring = 0.7, Decay = 0.28, Level = 6 },
            new Tone { Pitch = new(250, 62, 0.08), Decay = 0.3, Drive = 6, Level = -6 },
            new Hiss { Kind = HissKind.Pink, LowPass = new(7000, 600, 0.6), HighPass = 60, Decay = 0.75, Level = 3 },
            Stones(8, 0.5, -7),
        },
    };

    /// <summary>Howitzer shells, bombs, tanks.</summary>
    public static readonly SoundEffect Large = new("Blasts/Large")
    {
        Loudness = -14, Drive = 6, Room = Room.Valley, IsStereo = true, Takes = 3, Manners = Habits.Blast,
        Layers =
        {
            new Hiss { HighPass = 1200, Decay = 0.04, Level = 2 },
            new Hiss { BandPass = new(1300, 320, 0.35), Ring = 0.7, Decay = 0.5, Wide = 0.4, Level = 7 },
            new Tone { Pitch = new(220, 48, 0.12), Decay = 0.6, Drive = 8, Level = -6 },
            new Hiss { Kind = HissKind.Pink, LowPass = new(8000, 420, 1), HighPass = 50, Decay = 1.4, Wide = 0.7, Level = 4 },
            new Hiss { Kind = HissKind.Brown, LowPass = 190, HighPass = 40, Attack = 0.03, Decay = 1.6, Level = -6 },
            Stones(18, 1.1, -5),
        },
    };

    /// <summary>At the death of a boss. Draws breath first and bursts after 0.3 seconds.</summary>
    public static readonly SoundEffect Boss = new("Blasts/Boss")
    {
        Loudness = -12, Drive = 6, Room = Room.Valley, IsStereo = true, Manners = Habits.GreatBlast,
        Layers =
        {
            new Hiss { BandPass = new(300, 2600, 0.3), Ring = 1.2, Attack = 0.28, Decay = 0.03, Wide = 0.7, Level = -4 },
            Burst(0.3, 0, 0, 1),
            Burst(0.56, -0.6, -4, 0.7),
            Burst(0.86, 0.6, -5, 0.7),
            new Tone { Pitch = new(230, 42, 0.18), At = 0.3, Decay = 1, Drive = 9, Level = -5 },
            new Hiss { Kind = HissKind.Pink, LowPass = new(9000, 360, 1.6), HighPass = 45, At = 0.3, Decay = 2.4, Wide = 0.8, Level = 4 },
            new Hiss { Kind = HissKind.Brown, LowPass = 170, HighPass = 38, At = 0.3, Attack = 0.05, Decay = 2.6, Level = -6 },
            Stones(34, 1.9, -3, 0.5),
        },
    };

    /// <summary>What falls down again.</summary>
    internal static Scatter Stones(int count, double over, double level, double at = 0.12) => new()
    {
        Count = count, Over = over, At = at, Level = level, Wide = 0.8,
        Of = size => new Bell { Of = Overtones.Wood, Pitch = 320 + 1300 * size * size, Decay = 0.07 },
    };

    private static Hiss Burst(double at, double pan, double level, double size) => new()
    {
        BandPass = new(2200, 340, 0.4 * size), Ring = 0.7, At = at, Decay = 0.7 * size, Pan = pan, Level = 8 + level,
    };
}
