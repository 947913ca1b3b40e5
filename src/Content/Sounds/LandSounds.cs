namespace Content;

/// <summary>What the land itself sounds like, barely to be heard. For a <see cref="Speaker"/> that loops.</summary>
public static class LandSounds
{
    private static readonly Manners always = new(SoundGroup.World, 1, 0);

    /// <summary>Wind in the grass, and birds who don't mind the war.</summary>
    public static readonly SoundEffect Meadow = new("Lands/Meadow")
    {
        Loudness = -41, Loop = 9, IsStereo = true, Manners = always,
        Layers =
        {
            Wind(500),
            Whisper(3500, 2),
            Whisper(2200, 2),
            Bird(0.7, -0.6, 3400, 4),
            Bird(3.1, 0.5, 2700, 3),
            Bird(4.4, -0.2, 3900, 5),
            Bird(7.2, 0.7, 3000, 3),
        },
    };

    /// <summary>A cold wind that whistles now and then.</summary>
    public static readonly SoundEffect Snow = new("Lands/Snow")
    {
        Loudness = -41, Loop = 8, IsStereo = true, Manners = always,
        Layers =
        {
            Wind(380),
            new Hiss { BandPass = new(700, 980, 2), Ring = 9, At = 1, Attack = 1.2, Decay = 1.6, Pan = -0.4, Level = -3 },
            new Hiss { BandPass = new(1100, 760, 2), Ring = 9, At = 4.6, Attack = 1.1, Decay = 1.5, Pan = 0.5, Level = -4 },
        },
    };

    /// <summary>Sand that runs over sand, and a cricket.</summary>
    public static readonly SoundEffect Dunes = new("Lands/Dunes")
    {
        Loudness = -42, Loop = 8, IsStereo = true, Manners = always,
        Layers =
        {
            Wind(700),
            Whisper(4600, -2),
            Cricket(1.2, 0.6),
            Cricket(5.3, 0.6),
        },
    };

    /// <summary>A flock takes off at once.</summary>
    public static readonly SoundEffect BirdsFlyUp = new("Lands/BirdsFlyUp")
    {
        Loudness = -27, IsStereo = true, Takes = 2, Room = Room.Yard, Manners = Habits.World,
        Layers =
        {
            new Repeat
            {
                Count = 22, Every = 0.055, Loose = 0.02,
                Of = beat => new Hiss
                {
                    Kind = HissKind.Pink, BandPass = new(1300 - 25 * beat, 600, 0.03), Ring = 1.2,
                    Attack = 0.012, Decay = 0.03, Level = -0.7 * beat,
                },
            },
            Bird(0.15, -0.5, 2900, 3),
            Bird(0.45, 0.4, 3300, 4),
        },
    };

    /// <summary>It comes and goes, but never as regularly as the sea.</summary>
    private static Hiss Wind(double pitch) => new()
    {
        Kind = HissKind.Pink, BandPass = pitch, Ring = 0.5, Unrest = new(0.7, 0.5), Sustained = true, Wide = 0.8,
    };

    /// <summary>Blades of grass, leaves or grains of sand that the wind moves.</summary>
    private static Hiss Whisper(double pitch, double level) => new()
    {
        BandPass = pitch, Ring = 0.6, Unrest = new(8, 0.9), Sustained = true, Wide = 0.8, Level = level,
    };

    private static Repeat Bird(double at, double pan, double pitch, int notes) => new()
    {
        At = at, Count = notes, Every = 0.13, Loose = 0.01, Pan = pan, Level = -3,
        Of = note => new Tone { Pitch = new(pitch * (1 + 0.08 * (note % 2)), pitch * 0.82, 0.07), Attack = 0.015, Decay = 0.07 },
    };

    private static Repeat Cricket(double at, double pan) => new()
    {
        At = at, Count = 9, Every = 0.055, Pan = pan, Level = -8,
        Of = _ => new Tone { Pitch = 4300, Tremble = new(90, 0.9), Attack = 0.01, Decay = 0.035 },
    };
}
