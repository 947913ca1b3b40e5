namespace Content;

/// <summary>Things that fall to pieces, or fall over.</summary>
public static class BreakSounds
{
    public static readonly SoundEffect Wood = new("Breaks/Wood")
    {
        Loudness = -21, Drive = 4, Takes = 6, Vary = 2.5, Manners = Habits.World,
        Layers =
        {
            Blows.Crack(480, 2, 0.12, 5),
            Blows.Crack(2200, 0.6, 0.08, 4),
            Blows.Bits(30, 0.45, 1100, 5000, 3, 0.035, 2),
            Blows.Thud(85, 0.14, -6),
        },
    };

    public static readonly SoundEffect Tin = new("Breaks/Tin")
    {
        Loudness = -22, Drive = 4, Takes = 6, Vary = 2.5, Manners = Habits.World,
        Layers =
        {
            Blows.Clank(6, 580, 4200, 0.37, 8),
            Blows.Crack(2600, 0.6, 0.12, 5),
            Blows.Thud(72, 0.15, -7),
            new Scatter
            {
                Count = 18, Over = 0.72, At = 0.06, Wide = 0.4,
                Of = size => new Bundle { Layers = { Blows.Clank(3, 650 * (1 + size), 6100, 0.075, 5), Blows.Crack(1700, 1, 0.03) } },
            },
        },
    };

    public static readonly SoundEffect Clay = new("Breaks/Clay")
    {
        Loudness = -23, Drive = 4, Takes = 6, Vary = 2.5, Manners = Habits.World,
        Layers = { Blows.Crack(600, 2, 0.1, 4), Blows.Crack(2600, 0.6, 0.08, 4), Blows.Bits(30, 0.45, 1400, 6000, 3, 0.035, 2) },
    };

    public static readonly SoundEffect Glass = new("Breaks/Glass")
    {
        Loudness = -23, Drive = 2, Takes = 5, Vary = 2.5, Manners = Habits.World,
        Layers =
        {
            Blows.Crack(3500, 0.5, 0.12, 9),
            Blows.Clang(14, 1900, 7000, 0.16, -6),
            new Scatter
            {
                Count = 26, Over = 0.5, Fade = 14, At = 0.01, Level = -2, Wide = 0.5,
                Of = size => Blows.Clang(3, 2400 + 2200 * size, 7500, 0.08, -3),
            },
            Blows.Bits(16, 0.4, 2200, 6000, 4, 0.04, 0),
        },
    };

    /// <summary>Snow, hay.</summary>
    public static readonly SoundEffect Soft = new("Breaks/Soft")
    {
        Loudness = -25, Drive = 3, Takes = 5, Vary = 2, Manners = Habits.World,
        Layers = { Blows.Thud(190, 0.3, 6), Blows.Crack(450, 1.2, 0.15, 3), Blows.Rustle(1500, 0.6, -4, 0.15) },
    };
}
