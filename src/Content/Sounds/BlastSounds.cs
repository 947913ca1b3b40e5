namespace Content;

/// <summary>Explosions: a sharp edge, fire that closes like a door, a blow in the belly, a long low rumble, and what falls down again.</summary>
public static class BlastSounds
{
    /// <summary>Grenades, rockets, mines, cars.</summary>
    public static readonly SoundEffect Small = new("Blasts/Small")
    {
        Loudness = -17, Drive = 6, Takes = 6, Vary = 1.5, Manners = Habits.Blast,
        Layers =
        {
            Edge(0.03),
            Fire(10000, 1500, 0.34, 12),
            Fire(2800, 300, 0.8, 17),
            Blow(180, 44, 0.3),
            Rumble(190, 1.6, -1),
            Shots.Answer(2500, 1.5, 1),
            Debris(9, 0.6, -13),
        },
    };

    /// <summary>Howitzer shells, bombs, tanks.</summary>
    public static readonly SoundEffect Large = new("Blasts/Large")
    {
        Loudness = -14, Drive = 8, IsStereo = true, Takes = 4, Vary = 1.5, Manners = Habits.Blast,
        Layers =
        {
            Edge(0.03),
            Fire(6000, 840, 0.5, 13),
            Fire(3400, 180, 1, 24),
            Blow(180, 38, 0.7),
            Rumble(150, 2.6, -5),
            Shots.Answer(2500, 2),
            Debris(20, 1.3, -11),
        },
    };

    /// <summary>At the death of a boss. Draws breath first and bursts after 0.3 seconds.</summary>
    public static readonly SoundEffect Boss = new("Blasts/Boss")
    {
        Loudness = -12, Drive = 8, IsStereo = true, Manners = Habits.GreatBlast,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(250, 1600, 0.3), Attack = 0.28, Decay = 0.03, Wide = 0.7, Level = -8 },
            Edge(0.04, 0.3),
            Fire(7000, 1400, 0.5, 18, 0.3),
            Fire(3000, 230, 2, 20, 0.3),
            Fire(3600, 300, 0.9, 20, 0.62, -3),
            Fire(3000, 260, 1.1, 20, 0.98, -4),
            Blow(150, 36, 0.7, 0.3),
            Rumble(140, 3.4, -1, 0.3),
            new Bundle { At = 0.3, Layers = { Shots.Answer(1400, 3, -4) } },
            Debris(36, 2, -11, 0.5),
        },
    };

    /// <summary>What falls down again: earth and splinters, no two alike.</summary>
    internal static Scatter Debris(int count, double over, double level, double at = 0.12) => new()
    {
        Count = count, Over = over, At = at, Level = level, Wide = 0.8,
        Of = size => new Hiss
        {
            Kind = HissKind.Pink, BandPass = new(500 + 1100 * size * size, 250 + 400 * size, 0.04), Attack = 0.004, Decay = 0.07 + 0.08 * (1 - size),
        },
    };

    internal static Hiss Edge(double seconds, double at = 0) => new() { HighPass = 900, At = at, Attack = 0.0003, Decay = seconds, Level = 2 };

    /// <summary>Pushed so many decibels into saturation that it stays full before it dies.</summary>
    internal static Hiss Fire(double from, double to, double seconds, double push, double at = 0, double level = 0) => new()
    {
        Kind = HissKind.Pink, LowPass = new(from, to, seconds * 0.6), HighPass = 70, At = at, Attack = 0.002, Decay = seconds, Drive = push,
        Unrest = new(28, 0.4), Wide = 0.4, Level = level,
    };

    internal static Tone Blow(double from, double to, double seconds, double at = 0) =>
        new() { Pitch = new(from, to, seconds * 0.3), At = at, Attack = 0.002, Decay = seconds, Drive = 8, Level = -5 };

    internal static Hiss Rumble(double below, double seconds, double level, double at = 0) => new()
    {
        Kind = HissKind.Brown, LowPass = below, HighPass = 38, At = at, Attack = 0.04, Hold = seconds * 0.1, Decay = seconds, Unrest = new(9, 0.8), Drive = 8,
        Wide = 0.3, Level = level,
    };
}
