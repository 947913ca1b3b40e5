namespace Content;

/// <summary>The weapons of the squad, one for each kind of soldier, and those that towers and enemies share with it.</summary>
public static class GunSounds
{
    public static readonly SoundEffect Rifle = new("Guns/Rifle")
    {
        Loudness = -17.5, Drive = 8, Takes = 6, Vary = 1.5, Manners = Habits.Gun,
        Layers = { Shots.Crack(2000, 0.03), Shots.Bang(7000, 900, 0.25), Shots.Punch(320, 90, 0.14), Shots.Answer(4000, 0.65) },
    };

    public static readonly SoundEffect Sniper = new("Guns/Sniper")
    {
        Loudness = -17, Drive = 8, Takes = 4, Vary = 1, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(1600, 0.06, 5),
            Shots.Bang(9000, 700, 0.4),
            Shots.Punch(320, 64, 0.16, -11),
            Shots.Answer(3200, 1.5, 1),
            Shots.Bolt(0.42, 1500),
        },
    };

    /// <summary>With the pump after it.</summary>
    public static readonly SoundEffect Shotgun = new("Guns/Shotgun")
    {
        Loudness = -17, Drive = 8, Takes = 4, Vary = 1.5, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(1300, 0.04),
            Shots.Bang(5000, 420, 0.5),
            Shots.Punch(220, 52, 0.25, -6),
            Shots.Answer(3000, 1, 1),
            Shots.Bolt(0.36, 800, -11),
        },
    };

    public static readonly SoundEffect Rocket = new("Guns/Rocket")
    {
        Loudness = -18, Drive = 5, Takes = 4, Vary = 1.5, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(900, 0.05),
            Shots.Bang(3000, 500, 0.25, 16),
            Shots.Punch(200, 56, 0.25),
            Jet(500, 2200, 1, -1),
            Shots.Answer(2600, 0.9),
        },
    };

    /// <summary>A cork out of a wide tube.</summary>
    public static readonly SoundEffect Grenade = new("Guns/Grenade")
    {
        Loudness = -19.5, Drive = 4, Room = Room.Yard, Takes = 4, Vary = 1.5, Manners = Habits.Gun,
        Layers =
        {
            Shots.Punch(420, 130, 0.16, -3),
            new Hiss { BandPass = new(900, 420, 0.08), Ring = 2, Decay = 0.2, Drive = 10, Level = -3 },
            Shots.Crack(1500, 0.02, -2),
            Shots.Answer(1500, 0.3, -6),
        },
    };

    /// <summary>For each of its seven shots a second: dry, so that they stay apart.</summary>
    public static readonly SoundEffect Minigun = new("Guns/Minigun")
    {
        Loudness = -19.5, Drive = 6, Takes = 8, Vary = 1.2, Manners = Habits.Gun,
        Layers = { Shots.Crack(1600, 0.02, -2), Shots.Bang(4000, 900, 0.2), Shots.Punch(400, 90, 0.09), Shots.Answer(2800, 0.6) },
    };

    /// <summary>A drop of light that falls out of a coil.</summary>
    public static readonly SoundEffect Plasma = new("Guns/Plasma")
    {
        Loudness = -19, Drive = 2, Room = Room.Yard, Takes = 4, Vary = 0.6, Manners = Habits.Gun,
        Layers =
        {
            new Tone { Pitch = new(1150, 210, 0.16), BendRatio = 1.5, Bend = new(4, 0.5, 0.14), Decay = 0.24 },
            new Tone { Pitch = new(320, 85, 0.05), Decay = 0.13, Drive = 5, Level = -5 },
            new Hiss { BandPass = new(3600, 900, 0.14), Ring = 1.4, Decay = 0.16, Level = 2 },
            new Hiss { HighPass = 3000, Decay = 0.01, Level = -5 },
        },
    };

    /// <summary>Thrown: its wings beat as it turns away.</summary>
    public static readonly SoundEffect Boomerang = new("Guns/Boomerang")
    {
        Loudness = -20, Takes = 5, Vary = 2, Manners = Habits.Gun,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(1500, 4000, 0.12), Ring = 1.2, Attack = 0.06, Decay = 0.08 },
            new Repeat
            {
                Count = 4, Every = 0.08, At = 0.1, Loose = 0.002,
                Of = beat => new Hiss
                {
                    Kind = HissKind.Pink, BandPass = new(700 - 35 * beat, 300, 0.08), Ring = 2.5, Attack = 0.035, Decay = 0.14, Level = -3 * beat,
                },
            },
        },
    };

    /// <summary>And it is back in the hand.</summary>
    public static readonly SoundEffect BoomerangCaught = new("Guns/BoomerangCaught")
    {
        Loudness = -27, Drive = 6, Takes = 3, Vary = 2, Manners = Habits.Hit,
        Layers = { Blows.Crack(860, 0.6, 0.13, 4), Blows.Crack(3400, 0.6, 0.045, 5), Blows.Thud(180, 0.27, -3) },
    };

    /// <summary>Both arms of the robot, one after the other.</summary>
    public static readonly SoundEffect TwinCannon = new("Guns/TwinCannon")
    {
        Loudness = -19, Drive = 8, Takes = 4, Vary = 1, Manners = new(SoundGroup.Actions, 3, 0.2, 9),
        Layers =
        {
            new Repeat
            {
                Count = 2, Every = 0.125, Loose = 0.006,
                Of = arm => new Bundle
                {
                    Layers = { Shots.Crack(1500, 0.05, -1), Shots.Bang(4800 - 500 * arm, 230, 0.35, 20), Shots.Punch(160 - 15 * arm, 64, 0.22) },
                },
            },
            Shots.Answer(2000, 1.6),
        },
    };

    /// <summary>Gas that roars and hisses out of a nozzle, and burns in tongues.</summary>
    public static readonly SoundEffect FlameLoop = new("Guns/FlameLoop")
    {
        Loudness = -23, Loop = 3, Manners = Habits.Machine,
        Layers =
        {
            Engines.Puffs(0.2, 3, 3000, 280, 0.4),
            new Hiss { BandPass = 3500, Ring = 0.9, Unrest = new(5, 0.35), Sustained = true },
            new Hiss { Kind = HissKind.Crackle, Pops = 33, HighPass = 500, LowPass = 3300, Sustained = true },
        },
    };

    /// <summary>A blow by hand: it lands after 0.1 seconds.</summary>
    public static readonly SoundEffect Melee = new("Guns/Melee")
    {
        Loudness = -21, Drive = 8, Takes = 6, Vary = 2, Manners = Habits.Hit,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(500, 1800, 0.1), Attack = 0.07, Decay = 0.06, Level = -6 },
            Blows.Thud(115, 0.4, 4, 0.1),
            Blows.Crack(1200, 0.5, 0.2, 4, 0.1),
            Blows.Crack(3500, 0.6, 0.05, 2, 0.1),
        },
    };

    /// <summary>A rocket motor that draws away.</summary>
    internal static Hiss Jet(double from, double to, double seconds, double level) => new()
    {
        Kind = HissKind.Pink, BandPass = new(from, to, seconds * 0.4), Ring = 0.5, At = 0.02, Attack = 0.04, Hold = seconds * 0.2, Decay = seconds,
        Drive = 10, Unrest = new(24, 0.5), Level = level,
    };
}
