namespace Content;

/// <summary>The weapons of the enemy: duller and softer than the squad's, so that the player hears his own side first.</summary>
public static class EnemyGunSounds
{
    public static readonly SoundEffect Rifle = new("Enemies/Rifle")
    {
        Loudness = -24, Drive = 3, Room = Room.Yard, Takes = 5, Manners = Habits.EnemyGun,
        Layers =
        {
            Shots.Bark(1250, 620, 0.07),
            Shots.Punch(390, 115, 0.07, 5, -3),
            Shots.Air(3200, 900, 0.13, -3),
        },
    };

    public static readonly SoundEffect Sniper = new("Enemies/Sniper")
    {
        Loudness = -21, Drive = 4, Room = Room.Valley, Takes = 3, Vary = 0.4, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            Shots.Crack(1500, 0.02, -2),
            Shots.Bark(1500, 430, 0.16, 6),
            Shots.Punch(480, 70, 0.18, 7),
            Shots.Air(4000, 500, 0.5, -1),
        },
    };

    public static readonly SoundEffect Shotgun = new("Enemies/Shotgun")
    {
        Loudness = -22, Drive = 4, Room = Room.Yard, Takes = 3, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            Shots.Bark(1000, 380, 0.16, 6),
            Shots.Punch(270, 64, 0.16, 7),
            Shots.Air(3500, 600, 0.3, 1),
        },
    };

    /// <summary>Drones, cars, motorcycles and robots: a small gun that rattles.</summary>
    public static readonly SoundEffect Rattle = new("Enemies/Rattle")
    {
        Loudness = -24, Drive = 3, Room = Room.Yard, Takes = 4, Manners = new(SoundGroup.Actions, 4, 0.15),
        Layers =
        {
            new Repeat { Count = 3, Every = 0.05, Level = 3, Of = _ => new Hiss { BandPass = new(1500, 750, 0.03), Ring = 1, Decay = 0.045 } },
            new Repeat { Count = 3, Every = 0.05, Level = -3, Of = _ => new Tone { Pitch = new(430, 140, 0.025), Decay = 0.045, Drive = 5 } },
            new Bell { Of = Overtones.Steel, Pitch = 470, Decay = 0.06, Level = -12 },
        },
    };

    /// <summary>A grenade or a bomb leaves the hand.</summary>
    public static readonly SoundEffect Throw = new("Enemies/Throw")
    {
        Loudness = -27, Takes = 3, Manners = Habits.Hit,
        Layers =
        {
            new Bell { Of = Overtones.Steel, Pitch = 1500, Decay = 0.05, Level = -8 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(500, 1700, 0.16), Ring = 1.3, At = 0.05, Attack = 0.1, Decay = 0.1 },
        },
    };

    public static readonly SoundEffect Rocket = new("Enemies/Rocket")
    {
        Loudness = -21, Drive = 2, Room = Room.Yard, Takes = 2, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            new Tone { Pitch = new(190, 56, 0.1), Decay = 0.22, Drive = 5, Level = -5 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(300, 1300, 0.4), Attack = 0.05, Decay = 0.9, Level = 5 },
        },
    };

    /// <summary>The guns of tanks.</summary>
    public static readonly SoundEffect Cannon = new("Enemies/Cannon")
    {
        Loudness = -18, Drive = 5, Room = Room.Valley, Takes = 3, Vary = 0.5, Manners = new(SoundGroup.Actions, 2, 0.18, 3),
        Layers =
        {
            Shots.Crack(1200, 0.02, -1),
            Shots.Bark(950, 300, 0.26, 7),
            Shots.Punch(210, 46, 0.36, 8),
            Shots.Air(4000, 420, 0.8, 1),
            new Bell { Of = Overtones.Steel, Pitch = 230, Decay = 0.3, Level = -13 },
        },
    };

    /// <summary>The boss tank: its barrels fire one after the other.</summary>
    public static readonly SoundEffect Volley = new("Enemies/Volley")
    {
        Loudness = -16, Drive = 5, Room = Room.Valley, IsStereo = true, Takes = 2, Vary = 0.3, Manners = new(SoundGroup.Actions, 2, 0.6, 4),
        Layers =
        {
            new Repeat
            {
                Count = 3, Every = 0.17, Level = 7,
                Of = barrel => new Hiss { BandPass = new(1000, 300, 0.2), Decay = 0.26, Pan = 0.4 * (barrel - 1) },
            },
            new Repeat { Count = 3, Every = 0.17, Level = -5, Of = barrel => new Tone { Pitch = new(220 - 12 * barrel, 44, 0.11), Decay = 0.34, Drive = 8 } },
            Shots.Air(5000, 420, 1.2, 2),
        },
    };

    /// <summary>A tesla tank: slower and fatter lightning than the tower's.</summary>
    public static readonly SoundEffect Tesla = new("Enemies/Tesla")
    {
        Loudness = -21, Drive = 4, Room = Room.Yard, Takes = 3, Vary = 1, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            new Tone { Pitch = new(620, 130, 0.3), BendRatio = 0.43, Bend = new(6, 1, 0.35), Tremble = new(43, 0.9), Decay = 0.5, HighPass = 150 },
            new Hiss { Kind = HissKind.Crackle, Pops = 420, HighPass = 1000, Decay = 0.5, Level = 1 },
            new Tone { Form = Waveform.Saw, Pitch = 73, LowPass = new(1500, 350, 0.3), Decay = 0.5, Level = -7 },
        },
    };

    /// <summary>A plasma tank: it charges for 0.3 seconds.</summary>
    public static readonly SoundEffect Plasma = new("Enemies/Plasma")
    {
        Loudness = -19, Drive = 3, Room = Room.Valley, Takes = 2, Vary = 0.5, Manners = new(SoundGroup.Actions, 2, 0.1, 3),
        Layers =
        {
            new Tone { Pitch = new(150, 520, 0.3), BendRatio = 2, Bend = 2, Attack = 0.28, Decay = 0.03, Level = -7 },
            new Tone { Pitch = new(620, 96, 0.25), BendRatio = 1.5, Bend = new(5, 0.5, 0.25), At = 0.3, Decay = 0.45 },
            new Hiss { BandPass = new(1900, 500, 0.2), At = 0.3, Decay = 0.26, Level = 3 },
            new Tone { Pitch = new(230, 50, 0.1), At = 0.3, Decay = 0.35, Drive = 7, Level = -5 },
        },
    };

    /// <summary>The harpoon flies, and its chain runs after it.</summary>
    public static readonly SoundEffect Harpoon = new("Enemies/Harpoon")
    {
        Loudness = -20, Drive = 3, Room = Room.Yard, Takes = 2, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            Shots.Bark(1100, 400, 0.12),
            Shots.Punch(320, 80, 0.14),
            new Repeat
            {
                Count = 14, Every = 0.034, At = 0.06, Loose = 0.005, Level = -8,
                Of = link => new Bell { Of = Overtones.Steel, Pitch = 820 + 70 * (link % 4), Decay = 0.05, Level = -0.6 * link },
            },
        },
    };
}
