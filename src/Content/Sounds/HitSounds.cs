namespace Content;

/// <summary>Bullets that arrive: short, so that hundreds a minute stay readable, and to be told apart by ear alone.</summary>
public static class HitSounds
{
    public static readonly SoundEffect Flesh = new("Hits/Flesh")
    {
        Loudness = -27, Drive = 6, Takes = 8, Vary = 2, Manners = Habits.Hit,
        Layers = { Blows.Thud(130, 0.16, 2), Blows.Crack(900, 0.5, 0.1, 3), Blows.Crack(3000, 0.6, 0.025) },
    };

    public static readonly SoundEffect Metal = new("Hits/Metal")
    {
        Loudness = -28, Drive = 2, Takes = 8, Vary = 2, Manners = Habits.Hit,
        Layers = { Blows.Clang(8, 750, 4800, 0.2, -4), Blows.Crack(2500, 0.6, 0.04, 4), Blows.Thud(170, 0.06, -5) },
    };

    public static readonly SoundEffect Wood = new("Hits/Wood")
    {
        Loudness = -27, Drive = 2, Takes = 6, Vary = 2, Manners = Habits.Hit,
        Layers = { Blows.Crack(520, 1.9, 0.15), Blows.Crack(1400, 0.7, 0.05), Blows.Thud(214, 0.25), Blows.Bits(5, 0.1, 1200, 4500, 3, 0.025, -5) },
    };

    /// <summary>A carried or glowing shield throws the bullet back.</summary>
    public static readonly SoundEffect Shield = new("Hits/Shield")
    {
        Loudness = -27, Drive = 3, Takes = 6, Vary = 2, Manners = Habits.Hit,
        Layers =
        {
            Blows.Clank(7, 1200, 3900, 0.1, 5), Blows.Clang(9, 870, 4800, 0.33, -14), Blows.Crack(1200, 0.7, 0.03, 6), Blows.Thud(250, 0.14, 4),
        },
    };

    public static readonly SoundEffect Water = new("Hits/Water")
    {
        Loudness = -27, Takes = 6, Vary = 2.5, Manners = Habits.Hit,
        Layers =
        {
            Blows.Crack(500, 0.5, 0.04), WaterSounds.Wash(900, 2500, 0.3), WaterSounds.Bubbles(16, 0.25, 0, 0.03),
        },
    };

    /// <summary>Twice the damage: a bright tick on top of the hit.</summary>
    public static readonly SoundEffect Critical = new("Hits/Critical")
    {
        Loudness = -26, Drive = 8, Takes = 6, Vary = 1.5, Manners = Habits.Hit,
        Layers = { Blows.Thud(100, 0.25, 4), Blows.Crack(1100, 0.5, 0.2, 5), Blows.Crack(3600, 0.6, 0.05, 4), Blows.Clank(5, 1300, 4200, 0.15, 0) },
    };

    /// <summary>Frozen where it stands.</summary>
    public static readonly SoundEffect Frost = new("Hits/Frost")
    {
        Loudness = -26, Drive = 2, Takes = 5, Vary = 2.5, Manners = Habits.World,
        Layers =
        {
            Blows.Bits(24, 0.3, 1500, 5500, 6, 0.04, 2),
            Blows.Clang(8, 1700, 6500, 0.25, -9),
            new Hiss { BandPass = new(2400, 4200, 0.2), Ring = 0.6, Attack = 0.05, Decay = 0.35, Level = -6 },
        },
    };

    /// <summary>Poisoned: it bubbles.</summary>
    public static readonly SoundEffect Poison = new("Hits/Poison")
    {
        Loudness = -27, Takes = 3, Vary = 1.5, Manners = Habits.World,
        Layers =
        {
            new Scatter
            {
                Count = 6, Over = 0.4,
                Of = size => new Tone { Pitch = new(190 + 260 * size, 420 + 500 * size, 0.05), Attack = 0.008, Decay = 0.05 },
            },
            new Hiss { BandPass = 1200, Ring = 2, Attack = 0.05, Decay = 0.35, Tremble = new(17, 0.8), Level = -8 },
        },
    };
}
