namespace Content;

/// <summary>The weapons of the squad, one for each kind of soldier, and those that towers and enemies share with it.</summary>
public static class GunSounds
{
    public static readonly SoundEffect Rifle = new("Guns/Rifle")
    {
        Loudness = -20, Drive = 3, Room = Room.Yard, Takes = 5, Manners = Habits.Gun,
        Layers =
        {
            Shots.Crack(2400, 0.02),
            Shots.Bark(2100, 900, 0.075),
            Shots.Punch(560, 125, 0.08, 5, -4),
            Shots.Air(6500, 1300, 0.17, -2),
            Shots.Clink(1750, 0.045, -20),
        },
    };

    public static readonly SoundEffect Sniper = new("Guns/Sniper")
    {
        Loudness = -17, Drive = 4, Room = Room.Valley, Takes = 3, Vary = 0.4, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(1900, 0.035, 3),
            Shots.Bark(2600, 650, 0.16, 6),
            Shots.Punch(760, 74, 0.2, 8),
            Shots.Air(8000, 700, 0.6),
            Shots.Clink(1320, 0.34),
            Shots.Clink(990, 0.44, -16),
        },
    };

    /// <summary>With the pump after it.</summary>
    public static readonly SoundEffect Shotgun = new("Guns/Shotgun")
    {
        Loudness = -18, Drive = 4, Room = Room.Yard, Takes = 4, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(1700, 0.03),
            Shots.Bark(1500, 520, 0.15, 6),
            Shots.Punch(330, 66, 0.18, 8),
            Shots.Air(6000, 700, 0.36, 2),
            new Hiss { BandPass = 1900, Ring = 3, Decay = 0.04, At = 0.29, Level = -8 },
            Shots.Clink(620, 0.38, -13),
        },
    };

    public static readonly SoundEffect Rocket = new("Guns/Rocket")
    {
        Loudness = -18, Drive = 2, Room = Room.Yard, Takes = 3, Manners = Habits.HeavyGun,
        Layers =
        {
            new Hiss { HighPass = 900, Decay = 0.04 },
            new Tone { Pitch = new(240, 60, 0.1), Decay = 0.24, Drive = 5, Level = -6 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(420, 2300, 0.4), Ring = 0.8, At = 0.02, Attack = 0.05, Decay = 1, Level = 5 },
            new Hiss { Kind = HissKind.Brown, LowPass = 420, HighPass = 70, At = 0.02, Attack = 0.05, Decay = 0.8, Level = -5 },
            new Hiss { HighPass = 3500, At = 0.03, Attack = 0.08, Decay = 0.6, Level = -14 },
        },
    };

    /// <summary>A cork out of a wide tube.</summary>
    public static readonly SoundEffect Grenade = new("Guns/Grenade")
    {
        Loudness = -21, Drive = 2, Room = Room.Yard, Takes = 3, Manners = Habits.Gun,
        Layers =
        {
            new Tone { Pitch = new(460, 165, 0.05), Decay = 0.15, Drive = 4, Level = -3 },
            new Hiss { BandPass = 560, Ring = 4, Decay = 0.15, Level = 5 },
            new Hiss { BandPass = 1500, Ring = 1.2, Decay = 0.05, Level = 4 },
            new Hiss { HighPass = 2400, Decay = 0.014, Level = -4 },
        },
    };

    /// <summary>For each of its seven shots a second: dry, so that they stay apart.</summary>
    public static readonly SoundEffect Minigun = new("Guns/Minigun")
    {
        Loudness = -22, Drive = 3, Takes = 6, Vary = 0.5, Manners = Habits.Gun,
        Layers =
        {
            Shots.Crack(2200, 0.018),
            Shots.Bark(1900, 800, 0.06),
            Shots.Punch(450, 118, 0.06, 6, -4),
            new Tone { Form = Waveform.Triangle, Pitch = 712, Hold = 0.05, Decay = 0.08, Level = -21 },
            Shots.Air(4200, 1200, 0.1, -4),
        },
    };

    /// <summary>A drop of light that falls out of a coil.</summary>
    public static readonly SoundEffect Plasma = new("Guns/Plasma")
    {
        Loudness = -20, Drive = 2, Room = Room.Yard, Takes = 4, Vary = 0.6, Manners = Habits.Gun,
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
        Loudness = -23, Room = Room.Yard, Takes = 3, Manners = Habits.Gun,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(700, 2400, 0.12), Ring = 1.3, Attack = 0.05, Decay = 0.08, Level = 2 },
            new Repeat
            {
                Count = 6, Every = 0.085, At = 0.07, Level = 3,
                Of = beat => new Hiss { BandPass = new(1500 - 90 * beat, 700, 0.06), Ring = 1.8, Attack = 0.02, Decay = 0.06, Level = -2.5 * beat },
            },
            new Bell { Of = Overtones.Wood, Pitch = 520, Decay = 0.04, Level = -8 },
        },
    };

    /// <summary>And it is back in the hand.</summary>
    public static readonly SoundEffect BoomerangCaught = new("Guns/BoomerangCaught")
    {
        Loudness = -27, Takes = 3, Manners = Habits.Hit,
        Layers =
        {
            new Bell { Of = Overtones.Wood, Pitch = 430, Decay = 0.07 },
            new Bell { Of = Overtones.Skin, Pitch = 260, Decay = 0.06, Level = -3 },
            new Hiss { BandPass = 1600, Ring = 1, Decay = 0.02, Level = 2 },
        },
    };

    /// <summary>Both arms of the robot, one after the other.</summary>
    public static readonly SoundEffect TwinCannon = new("Guns/TwinCannon")
    {
        Loudness = -19, Drive = 4, Room = Room.Yard, Takes = 3, Vary = 0.5, Manners = new(SoundGroup.Actions, 3, 0.2, 2),
        Layers =
        {
            new Repeat { Count = 2, Every = 0.085, Of = _ => Shots.Crack(1800, 0.02) },
            new Repeat { Count = 2, Every = 0.085, Level = 5, Of = arm => Shots.Bark(1500 - 150 * arm, 560, 0.1, 0) },
            new Repeat { Count = 2, Every = 0.085, Level = -5, Of = arm => Shots.Punch(360 - 40 * arm, 78, 0.14, 7, 0) },
            new Repeat { Count = 2, Every = 0.085, Level = -9, Of = _ => new Bell { Of = Overtones.Steel, Pitch = 410, Decay = 0.12 } },
            Shots.Air(5000, 800, 0.3, -2),
        },
    };

    public static readonly SoundEffect FlameLoop = new("Guns/FlameLoop")
    {
        Loudness = -23, Loop = 1.6, Manners = Habits.Machine,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, LowPass = 1500, HighPass = 110, Tremble = new(7.5, 0.35), Sustained = true },
            new Hiss { Kind = HissKind.Brown, LowPass = 260, HighPass = 60, Tremble = new(11.25, 0.5), Sustained = true, Level = -6 },
            new Hiss { BandPass = 2900, Ring = 0.6, Tremble = new(15, 0.5), Sustained = true, Level = -12 },
            new Hiss { Kind = HissKind.Crackle, Pops = 45, HighPass = 900, Sustained = true, Level = -3 },
        },
    };

    /// <summary>A blow by hand: it lands after 0.1 seconds.</summary>
    public static readonly SoundEffect Melee = new("Guns/Melee")
    {
        Loudness = -21, Drive = 5, Takes = 4, Vary = 1.2, Manners = Habits.Hit,
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(700, 2600, 0.1), Ring = 1.4, Attack = 0.07, Decay = 0.05 },
            new Bell { Of = Overtones.Skin, Pitch = 190, At = 0.1, Decay = 0.12, Level = -4 },
            new Tone { Pitch = new(300, 105, 0.04), At = 0.1, Decay = 0.11, Drive = 5, Level = -5 },
            new Hiss { BandPass = new(1900, 700, 0.05), Ring = 0.9, At = 0.1, Decay = 0.07, Level = 4 },
        },
    };
}
