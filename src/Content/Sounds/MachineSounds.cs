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
        Layers =
        {
            Engines.Pistons(36, 2, 338, 3, 3, -3),
            new Hiss { Kind = HissKind.Pink, LowPass = 1460, HighPass = 90, Unrest = new(4, 0.2), Sustained = true, Level = -15 },
        },
    };

    public static readonly SoundEffect Motorcycle = new("Machines/Motorcycle")
    {
        Loudness = -27, Drive = 6, Loop = 2, Manners = Habits.Machine,
        Layers = { Engines.Pistons(60, 2, 246, 3.9, 4, -8) },
    };

    /// <summary>A tank: slow pistons, and its tracks on the ground.</summary>
    public static readonly SoundEffect Tank = new("Machines/Tank")
    {
        Loudness = -26, Drive = 6, Loop = 2, Manners = Habits.Machine,
        Layers =
        {
            Engines.Pistons(38, 2, 326, 3, 6, -14),
            new Repeat { Count = 10, Every = 0.2, Loose = 0.01, Level = -5, Of = link => Blows.Crack(2500 + 300 * (link % 3), 1.4, 0.14) },
        },
    };

    /// <summary>Bombers and landing planes.</summary>
    public static readonly SoundEffect Plane = new("Machines/Plane")
    {
        Loudness = -21, Drive = 4, Loop = 2, Manners = Habits.Machine,
        Layers =
        {
            Engines.Pistons(92, 2, 216, 2.9, 3, -9),
            new Hiss { Kind = HissKind.Pink, LowPass = 630, HighPass = 80, Tremble = new(20, 0.9), Sustained = true, Level = -12 },
        },
    };

    /// <summary>An outboard motor, and the water that it pushes aside.</summary>
    public static readonly SoundEffect Boat = new("Machines/Boat")
    {
        Loudness = -26, Drive = 4, Loop = 4, Manners = Habits.Machine,
        Layers =
        {
            Engines.Pistons(45, 4, 253, 1.2, 2, -5),
            new Hiss { Kind = HissKind.Pink, LowPass = 2400, HighPass = 470, Unrest = new(6.5, 0.9), Sustained = true, Level = -7 },
            WaterSounds.Ripples(50, 3.9, -5),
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
        Layers = { Blows.Thud(150, 0.3, 2), Blows.Clank(7, 186, 1200, 0.4), Blows.Crack(310, 1.4, 0.04, -1), Blows.Clank(4, 1100, 4000, 0.04, 8, 0.075) },
    };
}
