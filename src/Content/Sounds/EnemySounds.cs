namespace Content;

/// <summary>
/// The weapons of the enemy: duller and softer than the squad's, so that the player hears his own side first.
/// His flame throwers use <see cref="GunSounds.FlameLoop"/>, hammer and bear strike with <see cref="Slam"/> and <see cref="GunSounds.Melee"/>.
/// </summary>
public static class EnemySounds
{
    public static readonly SoundEffect Rifle = new("Enemies/Rifle")
    {
        Loudness = -24, Drive = 3, Room = Room.Yard, Takes = 5, Manners = Habits.Gun,
        Layers =
        {
            Shots.Bark(1250, 620, 0.07),
            Shots.Punch(390, 115, 0.07, 5, -3),
            Shots.Air(3200, 900, 0.13, -3),
        },
    };

    public static readonly SoundEffect Sniper = new("Enemies/Sniper")
    {
        Loudness = -21, Drive = 4, Room = Room.Valley, Takes = 3, Vary = 0.4, Manners = Habits.HeavyGun,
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
        Loudness = -22, Drive = 4, Room = Room.Yard, Takes = 3, Manners = Habits.HeavyGun,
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
        Loudness = -21, Drive = 2, Room = Room.Yard, Takes = 2, Manners = Habits.HeavyGun,
        Layers =
        {
            new Tone { Pitch = new(190, 56, 0.1), Decay = 0.22, Drive = 5, Level = -5 },
            new Hiss { Kind = HissKind.Pink, BandPass = new(300, 1300, 0.4), Attack = 0.05, Decay = 0.9, Level = 5 },
        },
    };

    /// <summary>The guns of tanks.</summary>
    public static readonly SoundEffect Cannon = new("Enemies/Cannon")
    {
        Loudness = -18, Drive = 5, Room = Room.Valley, Takes = 3, Vary = 0.5, Manners = new(SoundGroup.Actions, 3, 0.08, 3),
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
            new Repeat { Count = 3, Every = 0.17, Level = 7, Of = barrel => new Hiss { BandPass = new(1000, 300, 0.2), Decay = 0.26, Pan = 0.4 * (barrel - 1) } },
            new Repeat { Count = 3, Every = 0.17, Level = -5, Of = barrel => new Tone { Pitch = new(220 - 12 * barrel, 44, 0.11), Decay = 0.34, Drive = 8 } },
            Shots.Air(5000, 420, 1.2, 2),
        },
    };

    /// <summary>A tesla tank: slower and fatter lightning than the tower's.</summary>
    public static readonly SoundEffect Tesla = new("Enemies/Tesla")
    {
        Loudness = -21, Drive = 4, Room = Room.Yard, Takes = 3, Vary = 1, Manners = Habits.HeavyGun,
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

    /// <summary>It runs at the squad with a burning fuse, and it beeps.</summary>
    public static readonly SoundEffect FuseLoop = new("Enemies/FuseLoop")
    {
        Loudness = -26, Loop = 0.5, Manners = new(SoundGroup.World, 3, 0),
        Layers =
        {
            new Repeat { Count = 2, Every = 0.25, Of = _ => new Tone { Form = Waveform.Square, Pitch = 1046, LowPass = 3000, Attack = 0.004, Hold = 0.04, Decay = 0.03, Level = -3 } },
            new Hiss { Kind = HissKind.Crackle, Pops = 300, HighPass = 2200, Sustained = true },
            new Hiss { HighPass = 4200, Tremble = new(18, 0.5), Sustained = true, Level = -13 },
        },
    };

    /// <summary>The harpoon flies, and its chain runs after it.</summary>
    public static readonly SoundEffect Harpoon = new("Enemies/Harpoon")
    {
        Loudness = -20, Drive = 3, Room = Room.Yard, Takes = 2, Manners = Habits.HeavyGun,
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

    /// <summary>A great hammer or paw meets the ground.</summary>
    public static readonly SoundEffect Slam = new("Enemies/Slam")
    {
        Loudness = -17, Drive = 5, Room = Room.Yard, Takes = 3, Manners = Habits.Blast,
        Layers =
        {
            new Tone { Pitch = new(170, 42, 0.1), Decay = 0.4, Drive = 8, Level = -5 },
            new Bell { Of = Overtones.Skin, Pitch = 84, Decay = 0.3, Level = -2 },
            new Hiss { Kind = HissKind.Pink, LowPass = new(4000, 500, 0.25), Decay = 0.4, Level = 5 },
            BlastSounds.Stones(7, 0.4, -8, 0.06),
        },
    };

    /// <summary>The earth shaker: one of its shocks, every 0.5 seconds.</summary>
    public static readonly SoundEffect Quake = new("Enemies/Quake")
    {
        Loudness = -21, Drive = 4, Room = Room.Valley, Takes = 3, Manners = new(SoundGroup.Blasts, 2, 0.2, 2),
        Layers =
        {
            new Tone { Pitch = new(120, 44, 0.15), Attack = 0.02, Decay = 0.5, Drive = 8, Level = -2 },
            new Hiss { Kind = HissKind.Brown, LowPass = 320, HighPass = 45, Attack = 0.03, Decay = 0.6, Tremble = new(14, 0.7), Level = 2 },
            new Scatter { Count = 9, Over = 0.45, Level = -8, Of = size => new Bell { Of = Overtones.Wood, Pitch = 260 + 500 * size, Decay = 0.05 } },
        },
    };

    /// <summary>The spinning robot's blades.</summary>
    public static readonly SoundEffect BladesLoop = new("Enemies/BladesLoop")
    {
        Loudness = -23, Drive = 2, Loop = 0.5, Manners = Habits.Machine,
        Layers =
        {
            new Repeat { Count = 5, Every = 0.1, Of = _ => new Hiss { Kind = HissKind.Pink, BandPass = new(800, 2400, 0.05), Ring = 1.5, Attack = 0.04, Decay = 0.06, Level = 3 } },
            new Repeat { Count = 5, Every = 0.1, Level = -11, Of = blade => new Bell { Of = Overtones.Steel, Pitch = 1400 + 60 * blade, Decay = 0.09 } },
            new Tone { Form = Waveform.Saw, Pitch = 124, LowPass = 700, Sustained = true, Level = -19 },
        },
    };

    /// <summary>The medic mends his own: two notes that mean trouble.</summary>
    public static readonly SoundEffect Healing = new("Enemies/Healing")
    {
        Loudness = -28, Room = Room.Yard, Manners = new(SoundGroup.World, 2, 0.5),
        Layers =
        {
            new Phrase { By = Band.Whistle, Notes = "D5 G#5 -", Step = 0.1 },
            new Hiss { HighPass = 3500, Attack = 0.08, Decay = 0.25, Level = -21 },
        },
    };

    /// <summary>A sapper or miner at work with the spade.</summary>
    public static readonly SoundEffect Digging = new("Enemies/Digging")
    {
        Loudness = -28, Takes = 4, Vary = 1.5, Manners = new(SoundGroup.World, 3, 0.12),
        Layers =
        {
            new Hiss { Kind = HissKind.Pink, BandPass = new(1500, 700, 0.12), Ring = 1, Attack = 0.04, Decay = 0.14 },
            new Bell { Of = Overtones.Steel, Pitch = 1250, Decay = 0.05, Level = -10 },
            new Hiss { Kind = HissKind.Crackle, Pops = 420, BandPass = 1700, At = 0.14, Decay = 0.16, Level = 2 },
        },
    };

    /// <summary>A shield begins to glow.</summary>
    public static readonly SoundEffect ShieldUp = new("Enemies/ShieldUp")
    {
        Loudness = -25, Room = Room.Yard, Manners = Habits.World,
        Layers =
        {
            new Tone { Pitch = new(210, 560, 0.3), BendRatio = 1.41, Bend = new(1, 3, 0.3), Attack = 0.12, Decay = 0.3 },
            new Bell { Pitch = 1245, At = 0.26, Decay = 0.4, Level = -6 },
        },
    };

    /// <summary>The wooden horse rolls on.</summary>
    public static readonly SoundEffect Creak = new("Enemies/Creak")
    {
        Loudness = -25, Room = Room.Yard, Takes = 4, Vary = 2, Manners = new(SoundGroup.World, 2, 0.4),
        Layers =
        {
            new Tone { Form = Waveform.Saw, Pitch = new(62, 118, 0.5), BandPass = new(700, 1100, 0.5), Ring = 4, Tremble = new(27, 0.9), Attack = 0.08, Hold = 0.25, Decay = 0.2 },
            new Bell { Of = Overtones.Wood, Pitch = 150, At = 0.5, Decay = 0.12, Level = -6 },
        },
    };

    /// <summary>And its flap falls open.</summary>
    public static readonly SoundEffect FlapOpens = new("Enemies/FlapOpens")
    {
        Loudness = -21, Room = Room.Yard, Takes = 2, Manners = Habits.World,
        Layers =
        {
            new Tone { Form = Waveform.Saw, Pitch = new(150, 90, 0.2), BandPass = 900, Ring = 4, Tremble = new(33, 0.9), Decay = 0.2, Level = -1 },
            new Bell { Of = Overtones.Wood, Pitch = 145, At = 0.18, Decay = 0.2 },
            new Bell { Of = Overtones.Wood, Pitch = 210, At = 0.24, Decay = 0.1, Level = -4 },
            new Tone { Pitch = new(180, 65, 0.06), At = 0.18, Decay = 0.2, Drive = 5, Level = -5 },
        },
    };

    public static readonly SoundEffect BearRoars = new("Enemies/BearRoars")
    {
        Loudness = -18, Room = Room.Valley, Takes = 2, Vary = 1, Manners = new(SoundGroup.Actions, 1, 0.6, 2),
        Layers = { Roar(190, 92, 0.5, 560, 780), Roar(96, 47, 0.5, 300, 420) },
    };

    public static readonly SoundEffect DragonRoars = new("Enemies/DragonRoars")
    {
        Loudness = -14, Room = Room.Valley, IsStereo = true, Manners = new(SoundGroup.Moments, 1, 1, 6),
        Layers =
        {
            Roar(150, 58, 1.1, 420, 900),
            Roar(76, 30, 1.1, 260, 480),
            Roar(310, 120, 0.9, 1100, 1500, -8),
            new Hiss { Kind = HissKind.Pink, BandPass = new(700, 1500, 0.5), Ring = 1, Tremble = new(31, 0.6), Attack = 0.15, Hold = 0.5, Decay = 0.9, Wide = 0.7, Level = -2 },
        },
    };

    /// <summary>A tin soldier falls over.</summary>
    public static readonly SoundEffect Falls = new("Enemies/Falls")
    {
        Loudness = -26, Takes = 5, Vary = 2, Manners = new(SoundGroup.Details, 4, 0.06),
        Layers =
        {
            new Tone { Pitch = new(230, 95, 0.04), Decay = 0.1, Drive = 3, Level = -3 },
            new Bell { Of = Overtones.Steel, Pitch = 980, Decay = 0.11, Level = -6 },
            new Bell { Of = Overtones.Steel, Pitch = 1270, At = 0.085, Decay = 0.07, Level = -10 },
            new Hiss { Kind = HissKind.Pink, LowPass = 1800, Decay = 0.09, Level = -2 },
        },
    };

    private static Tone Roar(double from, double to, double seconds, double mouthFrom, double mouthTo, double level = 0) => new()
    {
        Form = Waveform.Saw, Pitch = new(from, to, seconds), Singers = 2, Apart = 0.6, BandPass = new(mouthFrom, mouthTo, seconds * 0.5), Ring = 2,
        Tremble = new(29, 0.85), Attack = 0.09, Hold = seconds * 0.4, Decay = seconds * 0.7, Drive = 8, Level = level,
    };
}
