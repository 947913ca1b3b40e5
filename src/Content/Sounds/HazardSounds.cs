namespace Content;

/// <summary>The ground, before it does anything.</summary>
public static class HazardSounds
{
    /// <summary>Something is coming up: it grows for as long as the crater smokes.</summary>
    public static readonly SoundEffect Rumble = new("Hazards/Rumble")
    {
        Loudness = -23, Drive = 3, IsStereo = true, Takes = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss
            {
                Kind = HissKind.Brown, LowPass = new(216, 650, 2.2), HighPass = 38, Attack = 1.9, Hold = 0.3, Decay = 0.4, Unrest = new(13, 0.7), Wide = 0.4,
                Level = 3,
            },
            new Tone { Pitch = new(42, 66, 2.2), Attack = 1.6, Hold = 0.4, Decay = 0.4, Drive = 5, Level = -17 },
            BlastSounds.Debris(8, 2.1, -13, 0.3),
        },
    };

    /// <summary>Somebody falls, and falls, and arrives at last.</summary>
    public static readonly SoundEffect Swallowed = new("Hazards/Swallowed")
    {
        Loudness = -22, Room = Room.Valley, Takes = 3, Vary = 2, Manners = new(SoundGroup.World, 2, 0.15),
        Layers =
        {
            new Tone { Form = Waveform.Triangle, Pitch = new(1250, 260, 0.7), Vibrato = new(8, 0.5), Attack = 0.03, Hold = 0.35, Decay = 0.4 },
            new Hiss { BandPass = new(2400, 500, 0.7), Ring = 1.6, Attack = 0.05, Hold = 0.3, Decay = 0.4, Level = -9 },
            new Tone { Pitch = new(110, 48, 0.06), At = 0.85, Decay = 0.2, Drive = 3, Level = -4 },
            new Scatter
            {
                Count = 4, Over = 0.2, At = 0.87, Level = -16,
                Of = size => new Bell { Of = Overtones.Steel, Pitch = 500 + 500 * size, Decay = 0.08 },
            },
        },
    };

    /// <summary>A wick burns.</summary>
    public static readonly SoundEffect Wick = new("Hazards/Wick")
    {
        Loudness = -27, Takes = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { Kind = HissKind.Crackle, Pops = 160, HighPass = 1500, Attack = 0.05, Hold = 1.6, Decay = 0.3, Level = 3 },
            new Hiss { BandPass = 4200, Ring = 0.9, Attack = 0.1, Hold = 1.6, Decay = 0.3, Level = -6 },
        },
    };
}
