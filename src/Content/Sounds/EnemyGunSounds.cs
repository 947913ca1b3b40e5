namespace Content;

/// <summary>The weapons of the enemy: duller and softer than the squad's, so that the player hears his own side first.</summary>
public static class EnemyGunSounds
{
    public static readonly SoundEffect Rifle = new("Enemies/Rifle")
    {
        Loudness = -24, Drive = 8, Takes = 6, Vary = 1.5, Manners = Habits.EnemyGun,
        Layers = { Shots.Crack(1500, 0.02, -4), Shots.Bang(3000, 600, 0.22), Shots.Punch(260, 85, 0.12), Shots.Answer(3000, 0.6, 1) },
    };

    public static readonly SoundEffect Sniper = new("Enemies/Sniper")
    {
        Loudness = -21, Drive = 8, Takes = 3, Vary = 1, Manners = Habits.HeavyEnemyGun,
        Layers = { Shots.Crack(2000, 0.012, 4), Shots.Bang(4600, 440, 0.45, 15), Shots.Punch(230, 44, 0.08, -12), Shots.Answer(2100, 1.7, -2) },
    };

    public static readonly SoundEffect Shotgun = new("Enemies/Shotgun")
    {
        Loudness = -22, Drive = 8, Takes = 4, Vary = 1.5, Manners = Habits.HeavyEnemyGun,
        Layers = { Shots.Crack(1000, 0.03, -3), Shots.Bang(2600, 360, 0.45), Shots.Punch(190, 52, 0.22, -6), Shots.Answer(2400, 0.9, 1) },
    };

    /// <summary>Drones, cars, motorcycles and robots: a small gun that rattles.</summary>
    public static readonly SoundEffect Rattle = new("Enemies/Rattle")
    {
        Loudness = -24, Drive = 8, Takes = 6, Vary = 1.5, Manners = new(SoundGroup.Actions, 4, 0.15, 8),
        Layers =
        {
            new Repeat
            {
                Count = 3, Every = 0.06, Loose = 0.005,
                Of = _ => new Bundle { Layers = { Shots.Crack(1800, 0.015, -3), Shots.Bang(3400, 800, 0.11, 20), Shots.Punch(320, 110, 0.06) } },
            },
            Shots.Answer(2800, 0.5),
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
        Loudness = -21, Drive = 5, Takes = 3, Vary = 1.5, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            Shots.Crack(920, 0.03, -3), Shots.Bang(3700, 250, 0.24, 18), Shots.Punch(270, 52, 0.24, -3),
            GunSounds.Jet(890, 4400, 1, 4), Shots.Answer(2200, 1, -1),
        },
    };

    /// <summary>The guns of tanks.</summary>
    public static readonly SoundEffect Cannon = new("Enemies/Cannon")
    {
        Loudness = -18, Drive = 8, Takes = 4, Vary = 1, Manners = new(SoundGroup.Actions, 2, 0.18, 10),
        Layers =
        {
            Shots.Crack(900, 0.03, -1), Shots.Bang(2800, 280, 0.8),
            Shots.Punch(180, 44, 0.5, -5), BlastSounds.Rumble(170, 1.4, -6), Shots.Answer(2200, 1.4),
        },
    };

    /// <summary>The boss tank: its barrels fire one after the other.</summary>
    public static readonly SoundEffect Volley = new("Enemies/Volley")
    {
        Loudness = -16, Drive = 8, IsStereo = true, Takes = 3, Vary = 1, Manners = new(SoundGroup.Actions, 2, 0.6, 11),
        Layers =
        {
            new Repeat
            {
                Count = 3, Every = 0.18, Loose = 0.01,
                Of = barrel => new Bundle
                {
                    Pan = 0.4 * (barrel - 1),
                    Layers = { Shots.Crack(900, 0.03), Shots.Bang(3000, 280, 0.6), Shots.Punch(180 - 12 * barrel, 44, 0.4) },
                },
            },
            BlastSounds.Rumble(170, 1.8, -5),
            Shots.Answer(2400, 1.8),
        },
    };

    /// <summary>A tesla tank: the tower's lightning with a thicker snap.</summary>
    public static readonly SoundEffect Tesla = new("Enemies/Tesla")
    {
        Loudness = -21, Drive = 3, Takes = 3, Vary = 1.5, Manners = Habits.HeavyEnemyGun,
        Layers = { Blows.Crack(1200, 1, 0.08, -8), TowerSounds.Sparks(0.35, 0.3) },
    };

    /// <summary>A plasma tank: it charges for 0.3 seconds.</summary>
    public static readonly SoundEffect Plasma = new("Enemies/Plasma")
    {
        Loudness = -19, Drive = 3, Room = Room.Valley, Takes = 2, Vary = 0.5, Manners = new(SoundGroup.Actions, 2, 0.1, 9),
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
        Loudness = -20, Drive = 3, Takes = 2, Manners = Habits.HeavyEnemyGun,
        Layers =
        {
            Shots.Crack(1200, 0.02),
            Shots.Bang(3200, 500, 0.25),
            Shots.Punch(300, 76, 0.16),
            new Repeat
            {
                Count = 16, Every = 0.034, At = 0.08, Loose = 0.008, Level = -10,
                Of = link => new Hiss { BandPass = 2300 + 500 * (link % 3), Ring = 4, Decay = 0.04, Level = -0.5 * link },
            },
        },
    };
}
