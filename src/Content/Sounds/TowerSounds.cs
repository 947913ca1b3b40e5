namespace Content;

/// <summary>
/// The weapons of the towers, lower than the squad's. However many bullets leave, each is heard once.
/// Flame throwers use <see cref="GunSounds.FlameLoop"/>.
/// </summary>
public static class TowerSounds
{
    public static readonly SoundEffect MachineGun = new("Towers/MachineGun")
    {
        Loudness = -21, Drive = 4, Room = Room.Yard, Takes = 5, Vary = 0.5, Manners = Habits.Gun,
        Layers =
        {
            Shots.Crack(2000, 0.018),
            Shots.Bark(1600, 680, 0.08),
            Shots.Punch(430, 92, 0.09, 7, -4),
            new Bell { Of = Overtones.Steel, Pitch = 590, Decay = 0.06, Level = -9 },
            Shots.Air(5000, 1000, 0.16, -3),
        },
    };

    /// <summary>The long rifle of the watch tower.</summary>
    public static readonly SoundEffect Watcher = new("Towers/Watcher")
    {
        Loudness = -16.5, Drive = 5, Room = Room.Valley, Takes = 3, Vary = 0.4, Manners = Habits.HeavyGun,
        Layers =
        {
            Shots.Crack(1500, 0.04, 3),
            Shots.Bark(2000, 470, 0.22, 6),
            Shots.Punch(600, 56, 0.28, 9),
            Shots.Air(7000, 520, 0.85, 1),
            Shots.Clink(880, 0.5),
            Shots.Clink(660, 0.62, -15),
        },
    };

    /// <summary>For each grenade; the drum turns on after it.</summary>
    public static readonly SoundEffect GrenadeLauncher = new("Towers/GrenadeLauncher")
    {
        Loudness = -20, Drive = 3, Room = Room.Yard, Takes = 3, Manners = Habits.HeavyGun,
        Layers =
        {
            new Tone { Pitch = new(340, 112, 0.06), Decay = 0.2, Drive = 5, Level = -4 },
            new Hiss { BandPass = 400, Ring = 4, Decay = 0.2, Level = 6 },
            new Hiss { BandPass = 1200, Ring = 1.2, Decay = 0.06, Level = 4 },
            Shots.Crack(2200, 0.014, -4),
            Shots.Clink(1050, 0.24, -13),
            Shots.Clink(1250, 0.31, -15),
        },
    };

    /// <summary>Three bullets at once, out of a thick wall.</summary>
    public static readonly SoundEffect PillBox = new("Towers/PillBox")
    {
        Loudness = -19, Drive = 5, Room = new(0.5, 0.35, -8, 0.55), Takes = 4, Vary = 0.5, Manners = new(SoundGroup.Actions, 3, 0.15, 2),
        Layers =
        {
            new Repeat { Count = 3, Every = 0.048, Level = 4, Of = _ => Shots.Bark(1300, 520, 0.08, 0) },
            new Repeat { Count = 3, Every = 0.048, Level = -4, Of = shot => Shots.Punch(370 - 20 * shot, 84, 0.1, 7, 0) },
            new Repeat { Count = 3, Every = 0.048, Of = _ => Shots.Crack(1900, 0.014, -1) },
            Shots.Air(3500, 700, 0.25, -3),
        },
    };

    /// <summary>The shell lands with <see cref="BlastSounds.Large"/>; let <see cref="ShellFalls"/> begin 0.9 seconds ahead.</summary>
    public static readonly SoundEffect Howitzer = new("Towers/Howitzer")
    {
        Loudness = -16, Drive = 5, Room = Room.Valley, Takes = 3, Vary = 0.4, Manners = new(SoundGroup.Actions, 3, 0.08, 3),
        Layers =
        {
            new Tone { Pitch = new(210, 52, 0.1), Decay = 0.42, Drive = 7, Level = -6 },
            new Hiss { BandPass = 260, Ring = 3.5, Decay = 0.36, Level = 8 },
            Shots.Bark(1300, 420, 0.22, 5),
            Shots.Air(6000, 500, 0.9, 1),
            Shots.Crack(1600, 0.022),
            Shots.Clink(420, 0.55, -13),
        },
    };

    public static readonly SoundEffect ShellFalls = new("Towers/ShellFalls")
    {
        Loudness = -28, Room = Room.Yard, Takes = 3, Vary = 1, Manners = new(SoundGroup.World, 3, 0.1),
        Layers =
        {
            new Tone { Pitch = new(1480, 620, 1.3), Vibrato = new(9, 0.15), Attack = 0.5, Hold = 0.15, Decay = 0.15 },
            new Hiss { BandPass = new(1480, 620, 1.3), Ring = 7, Attack = 0.5, Hold = 0.15, Decay = 0.15, Level = 2 },
        },
    };

    public static readonly SoundEffect Tesla = new("Towers/Tesla")
    {
        Loudness = -20, Drive = 3, Room = Room.Yard, Takes = 4, Vary = 1.2, Manners = Habits.Gun,
        Layers =
        {
            new Hiss { HighPass = 2200, Decay = 0.012 },
            new Tone { Pitch = new(1250, 240, 0.16), BendRatio = 0.37, Bend = new(5, 0.8, 0.22), Tremble = new(61, 0.85), Decay = 0.32, HighPass = 260 },
            new Hiss { Kind = HissKind.Crackle, Pops = 700, HighPass = 1500, Decay = 0.36, Level = 1 },
            new Tone { Form = Waveform.Saw, Pitch = 116, LowPass = new(2600, 500, 0.2), Decay = 0.34, Level = -9 },
        },
    };

    /// <summary>Draws breath and pushes: the wave leaves after 0.14 seconds.</summary>
    public static readonly SoundEffect KnockBack = new("Towers/KnockBack")
    {
        Loudness = -17, Drive = 4, Room = Room.Valley, IsStereo = true, Takes = 2, Manners = new(SoundGroup.Actions, 2, 0.1, 3),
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
        Loudness = -23, Drive = 2, Room = Room.Yard, Takes = 4, Manners = new(SoundGroup.Actions, 4, 0.12),
        Layers =
        {
            new Repeat { Count = 2, Every = 0.06, Level = 3, Of = _ => new Hiss { BandPass = new(3200, 1500, 0.03), Ring = 1.1, Decay = 0.045 } },
            new Repeat { Count = 2, Every = 0.06, Level = -3, Of = shot => new Tone { Pitch = new(980 + 90 * shot, 260, 0.025), Decay = 0.05, Drive = 4 } },
        },
    };

    /// <summary>For each missile of a volley.</summary>
    public static readonly SoundEffect Missile = new("Towers/Missile")
    {
        Loudness = -19, Drive = 3, Room = Room.Yard, Takes = 4, Vary = 1.2, Manners = new(SoundGroup.Actions, 4, 0.07, 2),
        Layers =
        {
            new Tone { Pitch = new(290, 75, 0.07), Decay = 0.16, Drive = 5, Level = -6 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(600, 3000, 0.3), Attack = 0.03, Decay = 0.6, Level = 4 },
            new Hiss { Kind = HissKind.Brown, LowPass = 400, HighPass = 70, Attack = 0.04, Decay = 0.5, Level = -5 },
        },
    };

    /// <summary>A short stitch of light, five a second.</summary>
    public static readonly SoundEffect Laser = new("Towers/Laser")
    {
        Loudness = -23, Room = Room.Yard, Takes = 4, Vary = 0.4, Manners = new(SoundGroup.Actions, 3, 0.09),
        Layers =
        {
            new Tone
            {
                Form = Waveform.Saw, Pitch = new(1760, 880, 0.14), Singers = 2, Apart = 0.15,
                LowPass = new(4200, 1500, 0.15), Ring = 1.6, Decay = 0.17,
            },
            new Tone { Pitch = new(440, 330, 0.1), BendRatio = 2, Bend = new(3, 0.5, 0.12), Decay = 0.15, Level = -4 },
            new Hiss { HighPass = 3000, Decay = 0.02, Level = -12 },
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
}
