namespace Content;

/// <summary>
/// The weapons of the towers, lower than the squad's. However many bullets leave, each is heard once.
/// Flame throwers use <see cref="GunSounds.FlameLoop"/>.
/// </summary>
public static class TowerSounds
{
    public static readonly SoundEffect MachineGun = new("Towers/MachineGun")
    {
        Loudness = -21, Drive = 8, Takes = 6, Vary = 1.2, Manners = Habits.Gun,
        Layers = { Shots.Crack(1600, 0.025), Shots.Bang(5500, 650, 0.24), Shots.Punch(260, 72, 0.14), Shots.Answer(3000, 0.6) },
    };

    /// <summary>The long rifle of the watch tower.</summary>
    public static readonly SoundEffect Watcher = new("Towers/Watcher")
    {
        Loudness = -16.5, Drive = 8, Takes = 4, Vary = 1, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(1200, 0.07, 5),
            Shots.Bang(8000, 480, 0.6),
            Shots.Punch(260, 50, 0.2, -12),
            Shots.Answer(2600, 1.5),
            Shots.Bolt(0.55, 1100),
        },
    };

    /// <summary>For each grenade; the drum turns on after it.</summary>
    public static readonly SoundEffect GrenadeLauncher = new("Towers/GrenadeLauncher")
    {
        Loudness = -20, Drive = 5, Takes = 4, Vary = 1.2, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Punch(330, 90, 0.2, -4),
            new Hiss { BandPass = new(700, 300, 0.1), Ring = 1.6, Decay = 0.26, Drive = 12, Level = -2 },
            Shots.Crack(1200, 0.03, -1),
            Shots.Answer(1400, 0.4, -4),
            Shots.Bolt(0.26, 1000, -15),
        },
    };

    /// <summary>Three bullets at once, out of a thick wall.</summary>
    public static readonly SoundEffect PillBox = new("Towers/PillBox")
    {
        Loudness = -19, Drive = 8, Takes = 5, Vary = 1, Manners = new(SoundGroup.Actions, 3, 0.15, 9),
        Layers =
        {
            new Repeat
            {
                Count = 3, Every = 0.055, Loose = 0.004,
                Of = shot => new Bundle { Layers = { Shots.Crack(1700, 0.02), Shots.Bang(4500 - 300 * shot, 600, 0.16), Shots.Punch(280, 80, 0.1) } },
            },
            Shots.Answer(2800, 0.7),
        },
    };

    /// <summary>The shell lands with <see cref="BlastSounds.Large"/>; let <see cref="ShellFalls"/> begin 0.9 seconds ahead.</summary>
    public static readonly SoundEffect Howitzer = new("Towers/Howitzer")
    {
        Loudness = -16, Drive = 8, Takes = 4, Vary = 1, Manners = new(SoundGroup.Actions, 3, 0.08, 10),
        Layers =
        {
            Shots.Crack(900, 0.05),
            Shots.Bang(3200, 300, 0.9),
            Shots.Punch(170, 42, 0.6, -5),
            BlastSounds.Rumble(170, 1.6, -5),
            Shots.Answer(1800, 1.4, -3),
            Shots.Bolt(0.7, 500, -14),
        },
    };

    public static readonly SoundEffect ShellFalls = new("Towers/ShellFalls")
    {
        Loudness = -29, Takes = 4, Vary = 2, Manners = new(SoundGroup.World, 3, 0.1),
        Layers = { new Hiss { Kind = HissKind.Pink, BandPass = new(1300, 560, 1.3), Ring = 7, Attack = 0.5, Hold = 0.15, Decay = 0.2 } },
    };

    public static readonly SoundEffect Tesla = new("Towers/Tesla")
    {
        Loudness = -20, Drive = 3, Takes = 5, Vary = 2, Manners = Habits.Gun,
        Layers = { Sparks(0.3, 0.3) },
    };

    /// <summary>Draws breath and pushes: the wave leaves after 0.14 seconds.</summary>
    public static readonly SoundEffect KnockBack = new("Towers/KnockBack")
    {
        Loudness = -17, Drive = 4, Room = Room.Valley, IsStereo = true, Takes = 2, Manners = new(SoundGroup.Actions, 2, 0.1, 9),
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(350, 1700, 0.14), Ring = 1.3, Attack = 0.13, Decay = 0.03, Wide = 0.5 },
            new Tone { Pitch = new(190, 40, 0.2), At = 0.14, Decay = 0.6, Drive = 8, Level = -5 },
            new Bell { Of = Overtones.Skin, Pitch = 98, At = 0.14, Decay = 0.4, Level = -3 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(1800, 300, 0.4), Ring = 0.8, At = 0.14, Decay = 0.5, Wide = 0.8, Level = 6 },
        },
    };

    /// <summary>Two light shots from above.</summary>
    public static readonly SoundEffect DroneGun = new("Towers/DroneGun")
    {
        Loudness = -23, Drive = 8, Takes = 5, Vary = 1.5, Manners = new(SoundGroup.Actions, 4, 0.12, 8),
        Layers =
        {
            new Repeat
            {
                Count = 2, Every = 0.11, Loose = 0.006,
                Of = _ => new Bundle { Layers = { Shots.Crack(2600, 0.015, -2), Shots.Bang(6400, 1700, 0.2, 27), Shots.Punch(410, 150, 0.09, -11) } },
            },
            Shots.Answer(5000, 0.6, -3),
        },
    };

    /// <summary>For each missile of a volley.</summary>
    public static readonly SoundEffect Missile = new("Towers/Missile")
    {
        Loudness = -19, Drive = 5, Takes = 5, Vary = 2, Manners = new(SoundGroup.Actions, 4, 0.07, 9),
        Layers =
        {
            Shots.Crack(1350, 0.03, -2), Shots.Bang(5200, 580, 0.24, 18), Shots.Punch(270, 62, 0.18, -4),
            GunSounds.Jet(500, 3200, 0.9, 2), Shots.Answer(2900, 1),
        },
    };

    /// <summary>A short stitch of light, five a second.</summary>
    public static readonly SoundEffect Laser = new("Towers/Laser")
    {
        Loudness = -23, Drive = 4, Takes = 6, Vary = 2.5, Manners = new(SoundGroup.Actions, 3, 0.09, 8),
        Layers =
        {
            new Tone { Pitch = new(2600, 260, 0.22), BendRatio = 1.01, Bend = new(3, 0.5, 0.2), HighPass = 150, Attack = 0.002, Decay = 0.3, Level = -6 },
            new Hiss { BandPass = new(3500, 600, 0.15), Ring = 1.2, Attack = 0.01, Decay = 0.25, Level = 4 },
            Shots.Answer(2500, 0.5, -6),
        },
    };

    /// <summary>The barrack's door opens, and out they come.</summary>
    public static readonly SoundEffect SoldiersOut = new("Towers/SoldiersOut")
    {
        Loudness = -23, Room = Room.Yard, Manners = Habits.World,
        Layers =
        {
            new Bell { Of = Overtones.Wood, Pitch = 180, Decay = 0.12 },
            new Bell { Of = Overtones.Steel, Pitch = 900, Decay = 0.05, Level = -14 },
            new Phrase { By = Drums.Snare, Notes = "C4 . c4 c4 C4", Step = 0.075, At = 0.1, Level = -5 },
            new Phrase { By = Band.Whistle, Notes = "C5 F5 -", Step = 0.09, At = 0.14, Level = -4 },
        },
    };

    /// <summary>Lightning that jumps faster than one can count, and never evenly: that would be a buzzer.</summary>
    internal static Bundle Sparks(double hold, double decay) => new()
    {
        Layers =
        {
            new Hiss { Kind = HissKind.Crackle, Pops = 100, HighPass = 1300, LowPass = 6000, Hold = hold, Decay = decay, Level = -5 },
            new Hiss { BandPass = new(4200, 2600, 0.15), Ring = 1.4, Unrest = new(150, 1), Hold = hold, Decay = decay },
        },
    };
}
