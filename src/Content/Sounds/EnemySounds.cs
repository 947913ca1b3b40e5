namespace Content;

/// <summary>What enemies do besides shooting. Their blows are <see cref="GunSounds.Melee"/> and <see cref="Slam"/>.</summary>
public static class EnemySounds
{
    /// <summary>It runs at the squad with a burning fuse, and it beeps.</summary>
    public static readonly SoundEffect FuseLoop = new("Enemies/FuseLoop")
    {
        Loudness = -26, Loop = 0.5, Manners = new(SoundGroup.World, 3, 0),
        Layers =
        {
            new Repeat
            {
                Count = 2, Every = 0.25,
                Of = _ => new Tone { Form = Waveform.Square, Pitch = 1046, LowPass = 3000, Attack = 0.004, Hold = 0.04, Decay = 0.03, Level = -3 },
            },
            new Hiss { Kind = HissKind.Crackle, Pops = 300, HighPass = 2200, Sustained = true },
            new Hiss { HighPass = 4200, Tremble = new(18, 0.5), Sustained = true, Level = -13 },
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
            BlastSounds.Debris(7, 0.4, -8, 0.06),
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
            new Repeat
            {
                Count = 5, Every = 0.1,
                Of = _ => new Hiss { Kind = HissKind.Pink, BandPass = new(800, 2400, 0.05), Ring = 1.5, Attack = 0.04, Decay = 0.06, Level = 3 },
            },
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
            new Tone
            {
                Form = Waveform.Saw, Pitch = new(62, 118, 0.5), BandPass = new(700, 1100, 0.5), Ring = 4, Tremble = new(27, 0.9), Attack = 0.08, Hold = 0.25,
                Decay = 0.2,
            },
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
            new Hiss
            {
                Kind = HissKind.Pink, BandPass = new(700, 1500, 0.5), Ring = 1, Tremble = new(31, 0.6), Attack = 0.15, Hold = 0.5, Decay = 0.9, Wide = 0.7,
                Level = -2,
            },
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
