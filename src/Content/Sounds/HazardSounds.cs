namespace Content;

/// <summary>The ground, before it does anything.</summary>
public static class HazardSounds
{
    /// <summary>Something is coming up: it grows for as long as the crater smokes.</summary>
    public static readonly SoundEffect Rumble = new("Hazards/Rumble")
    {
        Loudness = -23, Drive = 3, Room = Room.Valley, IsStereo = true, Takes = 2, Manners = Habits.World,
        Layers =
        {
            new Hiss { Kind = HissKind.Brown, LowPass = new(160, 420, 2.2), HighPass = 38, Attack = 1.9, Hold = 0.3, Decay = 0.4, Tremble = new(9, 0.5),
                Level = 3 },
            new Tone { Pitch = new(42, 66, 2.2), Attack = 1.6, Hold = 0.4, Decay = 0.4, Drive = 5, Level = -7 },
            BlastSounds.Stones(16, 2.1, -8, 0.3),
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
