namespace Content;

/// <summary>Things that run on. Give them to a <see cref="Speaker"/> that loops, and raise its pitch a little with their speed.</summary>
public static class MachineSounds
{
    public static readonly SoundEffect Helicopter = new("Machines/Helicopter")
    {
        Loudness = -22, Drive = 6, Loop = 2, Manners = Habits.Machine,
        Layers =
        {
            new Repeat
            {
                Count = 22, Every = 1 / 11.0, Loose = 0.003,
                Of = blade => new Bundle
                {
                    Level = blade % 2 == 0 ? 0 : -2,
                    Layers =
                    {
                        new Tone { Pitch = new(170, 80, 0.04), Attack = 0.004, Decay = 0.09, Drive = 8, Level = -3 },
                        new Hiss { Kind = HissKind.Pink, LowPass = new(4500, 500, 0.06), HighPass = 120, Attack = 0.006, Decay = 0.14, Drive = 10 },
                    },
                },
            },
            Engines.Pistons(55, 2, 500, 2, 3, -6, -10),
        },
    };

    /// <summary>Cars and snowmobiles.</summary>
    public static readonly SoundEffect Car = new("Machines/Car")
    {
        Loudness = -27, Drive = 6, Loop = 2, Manners = Habits.Machine,
        Layers = { Engines.Pistons(34, 2, 300, 2, 4, -8) },
    };

    public static readonly SoundEffect Motorcycle = new("Machines/Motorcycle")
    {
        Loudness = -27, Drive = 8, Loop = 2, Manners = Habits.Machine,
        Layers = { Engines.Pistons(28, 2, 500, 2, 2, -4) },
    };

    /// <summary>A tank: slow pistons, and its tracks on the ground.</summary>
    public static readonly SoundEffect Tank = new("Machines/Tank")
    {
        Loudness = -26, Drive = 7, Loop = 2, Manners = Habits.Machine,
        Layers =
        {
            Engines.Pistons(26, 2, 200, 1.4, 6, -8),
            new Repeat { Count = 18, Every = 1 / 9.0, Loose = 0.02, Level = -5, Of = link => Blows.Crack(1000 + 300 * (link % 3), 2, 0.06) },
        },
    };

    /// <summary>Bombers and landing planes.</summary>
    public static readonly SoundEffect Plane = new("Machines/Plane")
    {
        Loudness = -21, Drive = 6, Loop = 2, Manners = Habits.Machine,
        Layers = { Engines.Pistons(60, 2, 240, 2, 3, -8), Engines.Puffs(1 / 30.0, 2, 2500, 500, 0.07, -8) },
    };

    public static readonly SoundEffect Boat = new("Machines/Boat")
    {
        Loudness = -26, Drive = 3, Loop = 2, Manners = Habits.Machine,
        Layers =
        {
            Engines.Pistons(22, 2, 200, 1.5, 2, -14),
            new Hiss { Kind = HissKind.Pink, LowPass = 2600, HighPass = 300, Tremble = new(3, 0.5), Sustained = true },
        },
    };

    /// <summary>Little rotors that whine.</summary>
    public static readonly SoundEffect Drone = new("Machines/Drone")
    {
        Loudness = -31, Drive = 2, Loop = 2, Manners = Habits.Machine,
        Layers =
        {
            new Repeat
            {
                Count = 68, Every = 1 / 34.0, Loose = 0.004,
                Of = blade => new Hiss { Kind = HissKind.Pink, BandPass = 950 + 220 * (blade % 3), Ring = 3, Attack = 0.004, Decay = 0.045, Drive = 6 },
            },
        },
    };

    public static readonly SoundEffect Jetpack = new("Machines/Jetpack")
    {
        Loudness = -24, Drive = 6, Loop = 3, Manners = Habits.Machine,
        Layers = { Engines.Puffs(0.03, 3, 5000, 600, 0.09) },
    };

    /// <summary>One foot of a walking machine.</summary>
    public static readonly SoundEffect IronStep = new("Machines/IronStep")
    {
        Loudness = -28, Drive = 4, Takes = 6, Vary = 1.5, Manners = new(SoundGroup.World, 3, 0.08),
        Layers = { Blows.Thud(75, 0.2), Blows.Clank(8, 320, 2600, 0.25, 4), Blows.Crack(900, 0.7, 0.06, 3), Blows.Crack(2300, 2, 0.04, -4, 0.08) },
    };
}
