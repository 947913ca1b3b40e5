namespace Content;

/// <summary>Lakes, and the ice on them.</summary>
public static class WaterSounds
{
    /// <summary>Somebody falls in: a slap, a gulp, and what rains down again.</summary>
    public static readonly SoundEffect Splash = new("Water/Splash")
    {
        Loudness = -20, Takes = 4, Vary = 1.5, IsStereo = true, Manners = new(SoundGroup.World, 3, 0.12),
        Layers =
        {
            new Hiss { BandPass = new(700, 2600, 0.08), Ring = 0.8, Attack = 0.01, Decay = 0.3, Level = 5 },
            new Tone { Pitch = new(240, 90, 0.09), Decay = 0.13, Level = -2 },
            new Tone { Pitch = new(190, 520, 0.13), At = 0.12, Attack = 0.03, Decay = 0.1, Level = -5 },
            new Scatter
            {
                Count = 14, Over = 0.6, At = 0.16, Level = -8, Wide = 0.6,
                Of = size => new Tone { Pitch = new(700 + 800 * size, 1300 + 1200 * size, 0.03), Decay = 0.04 },
            },
        },
    };

    /// <summary>A step too many: it sings, but holds.</summary>
    public static readonly SoundEffect IceCracks = new("Water/IceCracks")
    {
        Loudness = -22, Room = Room.Yard, Takes = 5, Vary = 2, Manners = new(SoundGroup.World, 3, 0.1),
        Layers =
        {
            new Hiss { HighPass = 2200, Decay = 0.02, Level = 2 },
            new Tone { Pitch = new(2100, 520, 0.07), Decay = 0.11, Level = -2 },
            new Scatter { Count = 5, Over = 0.22, At = 0.03, Level = -6, Wide = 0.5, Of = size => new Bell { Pitch = 1500 + 2200 * size, Decay = 0.06 } },
        },
    };
}
